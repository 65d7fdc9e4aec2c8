import type { Species } from '@/data/models/Species';
import type { CatchEntries } from '@/data/services/catches/catchDocuments';

export namespace CatchFormModels {
  /** What both forms ask about a fish. */
  export interface Details extends Omit<CatchEntries, 'species' | 'weight' | 'length'> {
    species: Species | undefined;
    /** As typed, in kilograms. */
    weight: string | undefined;
    /** As typed, in centimetres. */
    length: string | undefined;
    /** As the user set it. Until then the photos tell. */
    capturedAt: Date | undefined;
    /** What counts until then: the moment that shows is the one that is saved. */
    openedAt: Date;
  }

  export function nothing(): Details {
    return {
      images: [],
      description: undefined,
      species: undefined,
      weight: undefined,
      length: undefined,
      capturedAt: undefined,
      openedAt: new Date(),
      isPersonalRecord: false,
    };
  }
}
