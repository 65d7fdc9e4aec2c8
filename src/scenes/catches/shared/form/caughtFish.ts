import type { CatchEntries } from '@/data/services/catches/catchDocuments';
import { capturedAt } from './capturedAt';
import type { CatchFormModels } from './CatchFormModels';
import { measureOf } from './measures';

/** What a form tells of the fish, as catches keep it. */
export function caughtFish(details: CatchFormModels.Details): CatchEntries {
  const { images, description, species, weight, length, isPersonalRecord } = details;
  return {
    images,
    description,
    species: species ? [species] : [],
    weight: measureOf(weight),
    length: measureOf(length),
    capturedAt: capturedAt(details),
    isPersonalRecord,
  };
}
