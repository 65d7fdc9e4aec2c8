import type { FishingSpot } from '@/data/models/FishingSpot';
import type { DocumentFields } from '@/platform/cloud/documents.types';
import { imagesArray, placedFields } from '../shared/documentMaps';
import { type Changes, type Entries, type FieldsOf, onlyChanged } from '../shared/entries';

/** What its author enters, and can change later: the one list of it. */
export type FishingSpotEntries = Entries<FishingSpot, 'name' | 'description' | 'images'>;

export function fishingSpotDocument(spot: FishingSpot): DocumentFields {
  return { ...placedFields(spot), ...enteredFields(spot) };
}

export function changedFields(changes: Changes<FishingSpotEntries>): DocumentFields {
  return onlyChanged(changes, enteredFields(changes));
}

function enteredFields(spot: Changes<FishingSpotEntries>): FieldsOf<FishingSpotEntries> {
  return {
    name: spot.name ?? null,
    description: spot.description ?? null,
    images: imagesArray(spot.images),
  };
}
