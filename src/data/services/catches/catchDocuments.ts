import { isEmpty } from '@/core/helpers/equality';
import type { Feed } from '@/data/models/Feed';
import type { Species } from '@/data/models/Species';
import { Timestamp } from '@/platform/cloud/documents';
import type { DocumentFields } from '@/platform/cloud/documents.types';
import {
  fishingWaterDocument,
  geopoint,
  imageDocument,
  imagesArray,
  timestamp,
  userDocument,
} from '../shared/documentMaps';
import type { CatchTaskModels } from './CatchTaskModels';

export function catchDocument(feed: Feed): DocumentFields {
  return {
    uuid: feed.uuid ?? null,
    createdAt: timestamp(feed.createdAt),
    updatedAt: timestamp(feed.updatedAt),
    description: feed.description ?? null,
    isPersonalRecord: feed.isPersonalRecord,
    capturedAt: timestamp(feed.capturedAt),
    weight: feed.weight ?? null,
    length: feed.length ?? null,
    location: geopoint(feed.location),
    isLocationVisible: feed.isLocationVisible,
    user: userDocument(feed.user),
    fishingWater: fishingWaterDocument(feed.fishingWater),
    likeCount: feed.likeCount,
    commentCount: feed.commentCount,
    ...speciesFields(feed.species),
    type: feed.type ?? null,
    images: imagesArray(feed.images),
  };
}

export function catchChanges(request: CatchTaskModels.UpdateCatch.Request): DocumentFields {
  return {
    updatedAt: Timestamp.now(),
    description: request.description ?? null,
    isPersonalRecord: request.isPersonalRecord,
    capturedAt: timestamp(request.capturedAt),
    weight: request.weight ?? null,
    length: request.length ?? null,
    ...speciesFields(request.species ? [request.species] : []),
    images: imagesArray(request.images),
  };
}

/** The ids stand beside the species, so that catches can be looked up by them. */
function speciesFields(species: Species[]): DocumentFields {
  if (isEmpty(species)) return { species: null, speciesIds: null };
  return {
    species: species.map(({ uuid, name, image }) => ({
      uuid: uuid ?? null,
      name: name ?? null,
      image: imageDocument(image),
    })),
    speciesIds: species.map(({ uuid }) => uuid).filter((uuid) => uuid !== undefined),
  };
}
