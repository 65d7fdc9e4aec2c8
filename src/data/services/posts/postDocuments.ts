import type { Feed } from '@/data/models/Feed';
import type { Image } from '@/data/models/Image';
import { Timestamp } from '@/platform/cloud/documents';
import type { DocumentFields } from '@/platform/cloud/documents.types';
import {
  fishingWaterDocument,
  geopoint,
  imagesArray,
  timestamp,
  userDocument,
} from '../shared/documentMaps';

export function postDocument(post: Feed): DocumentFields {
  return {
    uuid: post.uuid ?? null,
    createdAt: timestamp(post.createdAt),
    updatedAt: timestamp(post.updatedAt),
    description: post.description ?? null,
    location: geopoint(post.location),
    isLocationVisible: post.isLocationVisible,
    user: userDocument(post.user),
    fishingWater: fishingWaterDocument(post.fishingWater),
    likeCount: post.likeCount,
    commentCount: post.commentCount,
    type: post.type ?? null,
    images: imagesArray(post.images),
  };
}

/** Replaces both; what is absent is cleared. */
export interface PostChanges {
  description?: string;
  images?: Image[];
}

export function changedFields(changes: PostChanges): DocumentFields {
  return {
    updatedAt: Timestamp.now(),
    description: changes.description ?? null,
    images: imagesArray(changes.images),
  };
}
