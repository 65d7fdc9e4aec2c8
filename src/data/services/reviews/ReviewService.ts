import { OperationError } from '@/core/OperationError';
import { Collection } from '@/core/schema/Collection';
import { Review } from '@/data/models/Review';
import { ReviewParser } from '@/data/models/ReviewParser';
import { deleteDocument, setDocument } from '@/platform/cloud/documents';
import type { DocumentFields } from '@/platform/cloud/documents.types';
import { CloudService } from '../shared/CloudService';
import { imagesArray, timestamp, userDocument } from '../shared/documentMaps';
import type { ListCallbacks } from '../shared/ListChanges';
import { LivePages } from '../shared/LivePages';
import { memoryStub } from '../shared/memoryStub';
import { UpdatesListener } from '../shared/UpdatesListener';
import type { ReviewTaskModels } from './ReviewTaskModels';

const { parseReview } = new ReviewParser();

/** Writes reviews to a list of all, from which the backend copies them to what they are about. */
export class ReviewService extends CloudService {
  protected readonly name = 'ReviewService';

  private readonly reviews = new LivePages(this, 'fetchReviews', parseReview);
  private readonly newReviews = new UpdatesListener(this, 'observeReviewsUpdates', parseReview);

  fetchReviews(
    request: ReviewTaskModels.FetchReviews.Request,
    callbacks: ListCallbacks<Review>,
  ): void {
    const { date, limit } = request;
    this.reviews.fetchPage({ collection: reviewsOf(request), date, limit }, callbacks);
  }

  resetFetchReviews(): void {
    this.reviews.reset();
  }

  observeReviewsUpdates(
    request: ReviewTaskModels.ObserveReviews.Request,
    callbacks: ListCallbacks<Review>,
  ): void {
    this.newReviews.observe({ collection: reviewsOf(request), date: request.date }, callbacks);
  }

  stopObserveReviewsUpdates(): void {
    this.newReviews.stop();
  }

  addReview({
    review,
  }: ReviewTaskModels.AddReview.Request): Promise<ReviewTaskModels.AddReview.Response> {
    return this.ask('addReview', { review: memoryStub(Review) }, async () => {
      if (!review.uuid) throw OperationError.objectNoId;
      await setDocument(`${Collection.reviews}/${review.uuid}`, reviewDocument(review));
      return { review };
    });
  }

  deleteReview({ reviewId }: ReviewTaskModels.DeleteReview.Request): Promise<void> {
    return this.ask('deleteReview', undefined, () =>
      deleteDocument(`${Collection.reviews}/${reviewId}`),
    );
  }
}

function reviewsOf({ entityId, entityType }: ReviewTaskModels.ObserveReviews.Request) {
  switch (entityType) {
    case Review.Type.fishingWater:
      return `${Collection.fishingWaters}/${entityId}/${Collection.reviews}`;
    case Review.Type.fishingSpot:
      return `${Collection.fishingSpots}/${entityId}/${Collection.reviews}`;
    default:
      return undefined;
  }
}

function reviewDocument(review: Review): DocumentFields {
  const { fishingWater, fishingSpot } = review;
  return {
    uuid: review.uuid ?? null,
    createdAt: timestamp(review.createdAt),
    updatedAt: timestamp(review.updatedAt),
    text: review.text ?? null,
    user: userDocument(review.user),
    rating: review.rating,
    images: imagesArray(review.images),
    fishingWater: fishingWater
      ? { uuid: fishingWater.uuid ?? null, isPrivate: fishingWater.isPrivate }
      : null,
    fishingSpot: fishingSpot ? { uuid: fishingSpot.uuid ?? null } : null,
  };
}
