import { OperationError } from '@/core/OperationError';
import { Review } from '@/data/models/Review';
import { parseReview } from '@/data/models/ReviewParser';
import { deleteDocument, setDocument } from '@/platform/cloud/documents';
import type { DocumentFields } from '@/platform/cloud/documents.types';
import { BaseService } from '../shared/BaseService';
import { Collection } from '../shared/Collection';
import { imagesArray, writtenFields } from '../shared/documentMaps';
import { LiveList } from '../shared/LiveList';
import { memoryStub } from '../shared/memoryStub';
import { sendAbout } from '../shared/sendAbout';

/** Writes reviews to a list of all, from which the backend copies them to what they are about. */
export class ReviewService extends BaseService {
  protected readonly name = 'ReviewService';

  readonly reviews = new LiveList(this, 'Reviews', parseReview, reviewsOf);

  addReview(review: Review): Promise<Review> {
    return this.ask('addReview', memoryStub(Review), async () => {
      if (!review.uuid) throw OperationError.objectNoId;
      await sendAbout(reviewedPath(review), () =>
        setDocument(`${Collection.reviews}/${review.uuid}`, reviewDocument(review)),
      );
      return review;
    });
  }

  deleteReview(id: string): Promise<void> {
    return this.ask('deleteReview', undefined, () => deleteDocument(`${Collection.reviews}/${id}`));
  }
}

interface Reviewed {
  entityId: string;
  entityType: Review.Type | undefined;
}

function reviewsOf({ entityId, entityType }: Reviewed) {
  const collection = entityType && REVIEWED_COLLECTIONS[entityType];
  return { collection: collection && `${collection}/${entityId}/${Collection.reviews}` };
}

function reviewedPath({ fishingWater, fishingSpot }: Review): string | undefined {
  if (fishingWater?.uuid) return `${Collection.fishingWaters}/${fishingWater.uuid}`;
  return fishingSpot?.uuid && `${Collection.fishingSpots}/${fishingSpot.uuid}`;
}

const REVIEWED_COLLECTIONS = {
  [Review.Type.fishingWater]: Collection.fishingWaters,
  [Review.Type.fishingSpot]: Collection.fishingSpots,
};

function reviewDocument(review: Review): DocumentFields {
  const { fishingWater, fishingSpot } = review;
  return {
    ...writtenFields(review),
    text: review.text ?? null,
    rating: review.rating,
    images: imagesArray(review.images),
    fishingWater: fishingWater
      ? { uuid: fishingWater.uuid ?? null, isPrivate: fishingWater.isPrivate }
      : null,
    fishingSpot: fishingSpot ? { uuid: fishingSpot.uuid ?? null } : null,
  };
}
