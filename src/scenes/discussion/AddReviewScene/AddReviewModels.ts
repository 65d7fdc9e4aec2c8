import type { Image } from '@/data/models/Image';

export namespace AddReviewModels {
  export interface Details {
    /** From 1 to 5, or 0 as long as no star was given. */
    rating: number;
    text?: string;
    images: Image[];
  }
}
