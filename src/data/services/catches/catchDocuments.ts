import { isEmpty } from '@/core/helpers/equality';
import type { Feed } from '@/data/models/Feed';
import type { Species } from '@/data/models/Species';
import type { DocumentFields } from '@/platform/cloud/documents.types';
import { postDocument } from '../posts/postDocuments';
import {
  imageDocument,
  imagesArray,
  type PlaceEntries,
  placeFields,
  timestamp,
} from '../shared/documentMaps';
import { type Changes, type Entries, type FieldsOf, onlyChanged } from '../shared/entries';

/** What its author enters, and can change later: the one list of it. */
export type CatchEntries = Entries<
  Feed,
  'description' | 'images' | 'species' | 'weight' | 'length' | 'capturedAt' | 'isPersonalRecord'
>;

/** The form in which it is new also asks for the place. */
export type NewCatchEntries = CatchEntries & PlaceEntries;

export function catchDocument(feed: Feed): DocumentFields {
  return { ...postDocument(feed), ...enteredFields(feed), speciesIds: speciesIds(feed.species) };
}

export function changedFields(changes: Changes<NewCatchEntries>): DocumentFields {
  const { species } = changes;
  return {
    ...onlyChanged(changes, enteredFields(changes)),
    ...(species !== undefined && { speciesIds: speciesIds(species) }),
  };
}

function enteredFields(feed: Changes<NewCatchEntries>): FieldsOf<NewCatchEntries> {
  return {
    ...placeFields(feed),
    description: feed.description ?? null,
    images: imagesArray(feed.images),
    species: speciesArray(feed.species),
    weight: feed.weight ?? null,
    length: feed.length ?? null,
    capturedAt: timestamp(feed.capturedAt),
    isPersonalRecord: feed.isPersonalRecord ?? false,
  };
}

function speciesArray(species: Species[] | null | undefined): DocumentFields[] | null {
  if (isEmpty(species)) return null;
  return species.map(({ uuid, name, image }) => ({
    uuid: uuid ?? null,
    name: name ?? null,
    image: imageDocument(image),
  }));
}

/** They stand beside the species, so that catches can be looked up by them. */
function speciesIds(species: Species[] | null): string[] | null {
  if (isEmpty(species)) return null;
  return species.map(({ uuid }) => uuid).filter((uuid) => uuid !== undefined);
}
