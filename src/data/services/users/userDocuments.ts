import type { Image } from '@/data/models/Image';
import { Timestamp } from '@/platform/cloud/documents';
import type { DocumentChanges, DocumentFields } from '@/platform/cloud/documents.types';
import { timestamp } from '../shared/documentMaps';
import type { UserTaskModels } from './UserTaskModels';

/** Null when the request leaves everything as it is. */
export function userChanges(request: UserTaskModels.UpdateUser.Request): DocumentChanges | null {
  const changes: DocumentChanges = {};
  for (const field of TEXT_FIELDS) {
    const text = request[field];
    if (text !== undefined) changes[field] = text;
  }
  for (const field of IMAGE_FIELDS) {
    const image = request[field];
    if (image !== undefined) changes[field] = image && profileImage(image);
  }
  if (request.activeAt) changes.activeAt = timestamp(request.activeAt);
  return Object.keys(changes).length > 0 ? { ...changes, updatedAt: Timestamp.now() } : null;
}

const TEXT_FIELDS = ['firstName', 'lastName', 'username', 'phoneNumber', 'description'] as const;
const IMAGE_FIELDS = ['coverImage', 'avatarImage'] as const;

function profileImage({ uuid, createdAt, updatedAt }: Image): DocumentFields {
  const now = Timestamp.now();
  return {
    uuid,
    createdAt: timestamp(createdAt) ?? now,
    updatedAt: timestamp(updatedAt) ?? now,
  };
}
