import type { Feed } from '@/data/models/Feed';
import type { DocumentFields } from '@/platform/cloud/documents.types';
import { imagesArray, placedFields } from '../shared/documentMaps';
import { type Changes, type Entries, type FieldsOf, onlyChanged } from '../shared/entries';

/** What its author enters, and can change later: the one list of it. */
export type PostEntries = Entries<Feed, 'description' | 'images'>;

export function postDocument(post: Feed): DocumentFields {
  const { likeCount, commentCount, type = null } = post;
  return { ...placedFields(post), ...enteredFields(post), likeCount, commentCount, type };
}

export function changedFields(changes: Changes<PostEntries>): DocumentFields {
  return onlyChanged(changes, enteredFields(changes));
}

function enteredFields({ description, images }: Changes<PostEntries>): FieldsOf<PostEntries> {
  return { description: description ?? null, images: imagesArray(images) };
}
