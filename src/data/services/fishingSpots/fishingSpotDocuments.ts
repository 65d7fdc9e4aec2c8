import type { FishingSpot } from '@/data/models/FishingSpot';
import { Timestamp } from '@/platform/cloud/documents';
import type { DocumentFields } from '@/platform/cloud/documents.types';
import {
  fishingWaterDocument,
  geopoint,
  imagesArray,
  timestamp,
  userDocument,
} from '../shared/documentMaps';
import type { FishingSpotTaskModels } from './FishingSpotTaskModels';

export function fishingSpotDocument(spot: FishingSpot): DocumentFields {
  return {
    uuid: spot.uuid ?? null,
    createdAt: timestamp(spot.createdAt),
    updatedAt: timestamp(spot.updatedAt),
    description: spot.description ?? null,
    name: spot.name ?? null,
    location: geopoint(spot.location),
    isLocationVisible: spot.isLocationVisible,
    user: userDocument(spot.user),
    fishingWater: fishingWaterDocument(spot.fishingWater),
    images: imagesArray(spot.images),
  };
}

export function fishingSpotChanges(
  request: FishingSpotTaskModels.UpdateFishingSpot.Request,
): DocumentFields {
  return {
    updatedAt: Timestamp.now(),
    description: request.description ?? null,
    name: request.name ?? null,
    images: imagesArray(request.images),
  };
}
