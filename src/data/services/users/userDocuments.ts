import type { Image } from '@/data/models/Image';
import type { User } from '@/data/models/User';
import { Timestamp } from '@/platform/cloud/documents';
import type { DocumentFields } from '@/platform/cloud/documents.types';
import { timestamp } from '../shared/documentMaps';
import type { Changes } from '../shared/entries';

export type UserChanges = Changes<
  Pick<User, (typeof TEXT_FIELDS)[number] | (typeof IMAGE_FIELDS)[number] | 'activeAt'>
>;

/** Null when everything stays as it is. */
export function changedFields(changes: UserChanges): DocumentFields | null {
  const fields: DocumentFields = {};
  for (const field of TEXT_FIELDS) {
    const text = changes[field];
    if (text !== undefined) fields[field] = text;
  }
  for (const field of IMAGE_FIELDS) {
    const image = changes[field];
    if (image !== undefined) fields[field] = image && profileImage(image);
  }
  if (changes.activeAt) fields.activeAt = timestamp(changes.activeAt);
  return Object.keys(fields).length > 0 ? { ...fields, updatedAt: Timestamp.now() } : null;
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
