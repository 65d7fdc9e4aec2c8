import type { Comment } from '@/data/models/Comment';

export namespace CommentTaskModels {
  export namespace AddComment {
    export interface Request {
      comment: Comment;
    }
    export type Response = Request;
  }

  export namespace DeleteComment {
    export interface Request {
      commentId: string;
    }
  }
}
