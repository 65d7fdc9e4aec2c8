import { OperationError } from '@/core/OperationError';
import { readDocument, runTransaction } from '@/platform/cloud/documents';
import type { DocumentFields } from '@/platform/cloud/documents.types';
import type { ParseItem } from './ListChanges';

export async function fetchDocument<Item>(path: string, parse: ParseItem<Item>): Promise<Item> {
  const { data } = await readDocument(path);
  if (!data) throw OperationError.objectNotFound;
  const item = parse(data);
  if (!item) throw OperationError.cannotParseResponse;
  return item;
}

export async function documentExists(path: string): Promise<boolean> {
  const { data } = await readDocument(path);
  return data !== null;
}

/** What an item has from the beginning on, and nobody edits: the counts are the backend's. */
const KEPT_FIELDS = ['createdAt', 'likeCount', 'commentCount'];

/**
 * Writes a new item. Where an attempt before has arrived and only its answer was lost, what was
 * edited since is written into that one: likes, comments and ratings stay.
 */
export function addDocument(path: string, fields: DocumentFields): Promise<void> {
  return runTransaction(async (transaction) => {
    const { data } = await transaction.get(path);
    if (!data) {
      transaction.set(path, fields);
      return;
    }
    const edited = Object.entries(fields).filter(([field]) => !KEPT_FIELDS.includes(field));
    transaction.set(path, Object.fromEntries(edited), { merge: true });
  });
}

/** Changes a document's fields. What was deleted meanwhile stays deleted. */
export function changeDocument(path: string, changes: DocumentFields): Promise<void> {
  return runTransaction(async (transaction) => {
    const { data } = await transaction.get(path);
    if (!data) throw OperationError.objectNoDocument;
    transaction.set(path, changes, { merge: true });
  });
}
