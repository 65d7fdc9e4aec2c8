import type { FishingSpot } from '@/data/models/FishingSpot';
import type { DocumentFields } from '@/platform/cloud/documents.types';
import { imagesArray, type PlaceEntries, placeFields, writtenFields } from '../shared/documentMaps';
import { type Changes, type Entries, type FieldsOf, onlyChanged } from '../shared/entries';

/** What its author enters, and can change later: the one list of it. */
export type FishingSpotEntries = Entries<FishingSpot, 'name' | 'description' | 'images'>;

/** The form in which it is new also asks for the place. */
export type NewFishingSpotEntries = FishingSpotEntries & PlaceEntries;

export function fishingSpotDocument(spot: FishingSpot): DocumentFields {
  return { ...writtenFields(spot), ...enteredFields(spot) };
}

export function changedFields(changes: Changes<NewFishingSpotEntries>): DocumentFields {
  return onlyChanged(changes, enteredFields(changes));
}

function enteredFields(spot: Changes<NewFishingSpotEntries>): FieldsOf<NewFishingSpotEntries> {
  return {
    ...placeFields(spot),
    name: spot.name ?? null,
    description: spot.description ?? null,
    images: imagesArray(spot.images),
  };
}
