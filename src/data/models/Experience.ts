import type { Feed } from './Feed';
import type { FishingSpot } from './FishingSpot';
import type { Review } from './Review';
import type { User } from './User';

/** One award of points; the sum of a user's points is `User.Experience`. */
export class Experience {
  uuid?: string;
  createdAt?: Date;
  updatedAt?: Date;
  feed?: Feed;
  fishingSpot?: FishingSpot;
  /** Who came to the app through an invitation. */
  user?: User;
  review?: Review;
  type?: Experience.Type;
}

export namespace Experience {
  export enum Type {
    addCatch = 'add_catch',
    addPost = 'add_post',
    addFishingSpot = 'add_fishing_spot',
    addFishingTrip = 'add_fishing_trip',
    addReview = 'add_review',
    inviteUser = 'invite_user',
  }

  export const Points = {
    addCatch: 10,
    addPost: 5,
    addFishingSpot: 10,
    addFishingTrip: 10,
    addReview: 10,
    inviteUser: 25,
  } as const satisfies Record<keyof typeof Type, number>;
}
