import type { FishingSpot } from '@/data/models/FishingSpot';
import type { Image } from '@/data/models/Image';
import { Timestamp } from '@/platform/cloud/documents';
import type { DocumentFields } from '@/platform/cloud/documents.types';
import { imagesArray, placedFields } from '../shared/documentMaps';

export function fishingSpotDocument(spot: FishingSpot): DocumentFields {
  return { ...placedFields(spot), name: spot.name ?? null };
}

/** Replaces all of these; what is absent is cleared. */
export interface FishingSpotChanges {
  id: string;
  name?: string;
  description?: string;
  images?: Image[];
}

export function changedFields(changes: FishingSpotChanges): DocumentFields {
  return {
    updatedAt: Timestamp.now(),
    description: changes.description ?? null,
    name: changes.name ?? null,
    images: imagesArray(changes.images),
  };
}
