import type { FishingSpotEntries } from '@/data/services/fishingSpots/fishingSpotDocuments';

export namespace FishingSpotFormModels {
  /** What both forms ask about a place. */
  export type Details = FishingSpotEntries;

  export const nothing: Details = { images: [], name: undefined, description: undefined };
}
