import type { Review } from '@/data/models/Review';
import type { PageRequest } from '../shared/ListChanges';

export namespace ReviewTaskModels {
  export namespace FetchReviews {
    export interface Request extends PageRequest {
      /** The reviewed water or spot. */
      entityId: string;
      entityType: Review.Type | undefined;
    }
  }

  export namespace ObserveReviews {
    export type Request = Omit<FetchReviews.Request, 'limit'>;
  }

  export namespace AddReview {
    export interface Request {
      review: Review;
    }
    export interface Response {
      review: Review;
    }
  }

  export namespace DeleteReview {
    export interface Request {
      reviewId: string;
    }
  }
}
