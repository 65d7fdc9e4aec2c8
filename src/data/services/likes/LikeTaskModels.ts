import type { Like } from '@/data/models/Like';
import type { User } from '@/data/models/User';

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
}
