import type { Feed } from '@/data/models/Feed';
import { Timestamp } from '@/platform/cloud/documents';
import type { DocumentFields } from '@/platform/cloud/documents.types';
import {
  fishingWaterDocument,
  geopoint,
  imagesArray,
  timestamp,
  userDocument,
} from '../shared/documentMaps';
import type { PostTaskModels } from './PostTaskModels';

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

export function postChanges(request: PostTaskModels.UpdatePost.Request): DocumentFields {
  return {
    updatedAt: Timestamp.now(),
    description: request.description ?? null,
    images: imagesArray(request.images),
  };
}
