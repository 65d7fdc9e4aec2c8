import type { Image } from '@/data/models/Image';

export namespace PostFormModels {
  /** What both forms ask. */
  export interface Details {
    images: Image[];
    description?: string;
  }
}
