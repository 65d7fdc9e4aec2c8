import type { Feed } from '@/data/models/Feed';
import type { Image } from '@/data/models/Image';
import { Timestamp } from '@/platform/cloud/documents';
import type { DocumentFields } from '@/platform/cloud/documents.types';
import { imagesArray, placedFields } from '../shared/documentMaps';

export function postDocument(post: Feed): DocumentFields {
  const { likeCount, commentCount, type = null } = post;
  return { ...placedFields(post), likeCount, commentCount, type };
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
