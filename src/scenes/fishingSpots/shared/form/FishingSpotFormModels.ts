import type { Image } from '@/data/models/Image';

export namespace FishingSpotFormModels {
  /** What both forms ask about a place. */
  export interface Details {
    images: Image[];
    name?: string;
    description?: string;
  }
}
