import type { Comment } from '@/data/models/Comment';
import type { PageRequest } from '../shared/ListChanges';

export namespace CommentTaskModels {
  export namespace FetchComments {
    export interface Request extends PageRequest {
      entityId: string;
      /** One of `Feed.Type`. */
      entityType: string | undefined;
    }
  }

  export namespace ObserveComments {
    export type Request = Omit<FetchComments.Request, 'limit'>;
  }

  export namespace AddComment {
    export interface Request {
      comment: Comment;
    }
    export interface Response {
      comment: Comment;
    }
  }

  export namespace DeleteComment {
    export interface Request {
      commentId: string;
    }
  }
}
