import type { FishingSpot } from './FishingSpot';
import type { FishingWater } from './FishingWater';
import type { Image } from './Image';
import type { User } from './User';

/** Stars for a fishing water or a fishing spot, whichever of the two is set. */
export class Review {
  uuid?: string;
  createdAt?: Date;
  updatedAt?: Date;
  text?: string;
  user?: User;
  /** From 1 to 5. */
  rating = 0;
  images: Image[] = [];
  /** With its uuid only. */
  fishingSpot?: FishingSpot;
  /** With its uuid and `isPrivate` only. */
  fishingWater?: FishingWater;
}

export namespace Review {
  /** What is reviewed. */
  export enum Type {
    fishingWater = 'fishing_water',
    fishingSpot = 'fishing_spot',
  }
}
