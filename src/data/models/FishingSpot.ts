import type { FishingWater } from './FishingWater';
import type { Image } from './Image';
import type { Location } from './Location';
import type { Review } from './Review';
import type { User } from './User';

/** A place that a user marked. */
export class FishingSpot {
  uuid?: string;
  createdAt?: Date;
  updatedAt?: Date;
  name?: string;
  description?: string;
  fishingWater?: FishingWater;
  user?: User;
  location?: Location;
  /** Whether others than the author may see the location. */
  isLocationVisible = false;
  images: Image[] = [];
  rating = 0;
  reviewCount = 0;
  lastReview?: Review;
}
