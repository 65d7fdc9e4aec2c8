import type { Fields } from '../database/records';
import { idAt, numberAt } from '../fields';
import { whenChanged } from './Duty';
import { forgetEntries, keepWithSummary, newest } from './summaries';

const listReview = whenChanged('reviews/{review}', ({ review, before, now }, records) => {
  const place = pathOfReviewed(now ?? before);
  if (!place) return [];
  return keepWithSummary(records, place, 'reviews', review, now, (reviews) => ({
    reviewCount: reviews.length,
    rating: averageRating(reviews),
    lastReview: newest(reviews),
  }));
});

const forgetReviewsOfDeletedSpot = whenChanged('fishing_spots/{spot}', ({ path, now }, records) =>
  now ? [] : forgetEntries(records, path, 'reviews'),
);

export const reviewDuties = [listReview, forgetReviewsOfDeletedSpot];

/** Where the water or fishing spot stands that a review is about. */
export function pathOfReviewed(review: Fields | null): string | null {
  const water = idAt(review, 'fishingWater.uuid');
  const spot = idAt(review, 'fishingSpot.uuid');
  return water ? `fishing_waters/${water}` : spot && `fishing_spots/${spot}`;
}

function averageRating(reviews: Fields[]): number {
  const sum = reviews.reduce((total, review) => total + numberAt(review, 'rating'), 0);
  return reviews.length > 0 ? sum / reviews.length : 0;
}
