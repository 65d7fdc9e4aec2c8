/*
 * Supplies what is particular to reviews, their subject, second document and summary, to the
 * general duties for reactions.
 */
import type { Fields } from '../database/records';
import { idAt, numberAt } from '../fields';
import { listUnderSubject, followSubjects, newest, type Reactions } from './summaries';

const reviews: Reactions = {
  list: 'reviews',
  twinOf: (_place, review) => `reviews/${review}`,
  sumUp: (all) => ({
    reviewCount: all.length,
    rating: averageRating(all),
    lastReview: newest(all),
  }),
};

export const reviewDuties = [
  listUnderSubject(reviews, pathOfReviewed),
  ...followSubjects(['fishing_spots'], reviews),
];

/** Where the water or fishing spot stands that a review is about. */
export function pathOfReviewed(review: Fields | null): string | null {
  // A review that names both counts for the water; one that names neither has no subject.
  const water = idAt(review, 'fishingWater.uuid');
  const spot = idAt(review, 'fishingSpot.uuid');
  return water ? `fishing_waters/${water}` : spot && `fishing_spots/${spot}`;
}

function averageRating(reviews: Fields[]): number {
  // A missing rating adds 0 but still counts as a review: 5, 4 and none give 9 / 3 = 3.
  const sum = reviews.reduce((total, review) => total + numberAt(review, 'rating'), 0);
  return reviews.length > 0 ? sum / reviews.length : 0;
}
