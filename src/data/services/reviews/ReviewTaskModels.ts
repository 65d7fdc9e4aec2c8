import type { Review } from '@/data/models/Review';

export namespace ReviewTaskModels {
  export namespace AddReview {
    export interface Request {
      review: Review;
    }
    export type Response = Request;
  }

  export namespace DeleteReview {
    export interface Request {
      reviewId: string;
    }
  }
}
