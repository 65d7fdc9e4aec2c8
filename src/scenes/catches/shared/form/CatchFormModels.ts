import type { Image } from '@/data/models/Image';
import type { Species } from '@/data/models/Species';

export namespace CatchFormModels {
  /** What both forms ask about a fish. */
  export interface Details {
    images: Image[];
    description?: string;
    species?: Species;
    /** As typed, in kilograms. */
    weight?: string;
    /** As typed, in centimetres. */
    length?: string;
    /** As the user set it. Until then the photos tell. */
    capturedAt?: Date;
    /** What counts until then: the moment that shows is the one that is saved. */
    openedAt: Date;
    isPersonalRecord: boolean;
  }
}
