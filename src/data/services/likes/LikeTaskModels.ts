import type { Like } from '@/data/models/Like';
import type { User } from '@/data/models/User';
import type { PageRequest } from '../shared/ListChanges';

export namespace LikeTaskModels {
  export namespace AddLike {
    export interface Request {
      like: Like;
    }
  }

  export namespace DeleteLike {
    export interface Request {
      feedId: string;
      /** Who liked the item. */
      user: User;
    }
  }

  export namespace FetchLikes {
    export interface Request extends PageRequest {
      entityId: string;
      /** One of `Feed.Type`. */
      entityType: string | undefined;
    }
  }

  export namespace ObserveLikes {
    export type Request = Omit<FetchLikes.Request, 'limit'>;
  }
}
