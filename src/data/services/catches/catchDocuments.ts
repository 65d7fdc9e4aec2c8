import { isEmpty } from '@/core/helpers/equality';
import type { Feed } from '@/data/models/Feed';
import type { Image } from '@/data/models/Image';
import type { Species } from '@/data/models/Species';
import { Timestamp } from '@/platform/cloud/documents';
import type { DocumentFields } from '@/platform/cloud/documents.types';
import { postDocument } from '../posts/postDocuments';
import { imageDocument, imagesArray, timestamp } from '../shared/documentMaps';

export function catchDocument(feed: Feed): DocumentFields {
  return {
    ...postDocument(feed),
    isPersonalRecord: feed.isPersonalRecord,
    capturedAt: timestamp(feed.capturedAt),
    weight: feed.weight ?? null,
    length: feed.length ?? null,
    ...speciesFields(feed.species),
  };
}

/** Replaces all of these; what is absent is cleared. */
export interface CatchChanges {
  id: string;
  description?: string;
  species?: Species;
  images?: Image[];
  isPersonalRecord: boolean;
  capturedAt?: Date;
  /** In kilograms. */
  weight?: number;
  /** In centimetres. */
  length?: number;
}

export function changedFields(changes: CatchChanges): DocumentFields {
  return {
    updatedAt: Timestamp.now(),
    description: changes.description ?? null,
    isPersonalRecord: changes.isPersonalRecord,
    capturedAt: timestamp(changes.capturedAt),
    weight: changes.weight ?? null,
    length: changes.length ?? null,
    ...speciesFields(changes.species ? [changes.species] : []),
    images: imagesArray(changes.images),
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
