import type { Species } from '@/data/models/Species';
import type { CatchEntries } from '@/data/services/catches/catchDocuments';

export namespace CatchFormModels {
  /** In kilograms and centimetres. */
  export type Measure = 'weight' | 'length';

  /** What both forms ask about a fish. Its measures are kept as typed. */
  export interface Details
    extends Omit<CatchEntries, 'species' | Measure>, Record<Measure, string | undefined> {
    species: Species | undefined;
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
