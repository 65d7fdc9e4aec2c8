import type { Feed } from '@/data/models/Feed';
import type { DocumentFields } from '@/platform/cloud/documents.types';
import { imagesArray, type PlaceEntries, placeFields, writtenFields } from '../shared/documentMaps';
import { type Changes, type Entries, type FieldsOf, onlyChanged } from '../shared/entries';

/** What its author enters, and can change later: the one list of it. */
export type PostEntries = Entries<Feed, 'description' | 'images'>;

/** The form in which it is new also asks for the place. */
export type NewPostEntries = PostEntries & PlaceEntries;

export function postDocument(post: Feed): DocumentFields {
  const { likeCount, commentCount, type = null } = post;
  return { ...writtenFields(post), ...enteredFields(post), likeCount, commentCount, type };
}

export function changedFields(changes: Changes<NewPostEntries>): DocumentFields {
  return onlyChanged(changes, enteredFields(changes));
}

function enteredFields(post: Changes<NewPostEntries>): FieldsOf<NewPostEntries> {
  const { description = null, images } = post;
  return { ...placeFields(post), description, images: imagesArray(images) };
}
