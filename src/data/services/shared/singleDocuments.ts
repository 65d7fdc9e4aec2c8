import { OperationError } from '@/core/OperationError';
import {
  DOCUMENT_ID,
  readDocument,
  readQuery,
  runTransaction,
  Timestamp,
} from '@/platform/cloud/documents';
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

/** So many ids the database takes in one question. */
const IDS_AT_ONCE = 30;

/** Which of them there are. Only those are paid for, so that it costs less than to ask for each. */
export async function findExisting(collection: string, ids: string[]): Promise<Set<string>> {
  const groups = Array.from({ length: Math.ceil(ids.length / IDS_AT_ONCE) }, (_, index) =>
    ids.slice(index * IDS_AT_ONCE, (index + 1) * IDS_AT_ONCE),
  );
  const found = await Promise.all(
    groups.map((value) =>
      readQuery({ collection, filters: [{ field: DOCUMENT_ID, operator: 'in', value }] }),
    ),
  );
  return new Set(found.flat().map(({ id }) => id));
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

/**
 * Writes the fields that are to be changed in what is stored by then. What was deleted meanwhile
 * stays deleted.
 */
export function changeDocument<Item>(
  path: string,
  parse: ParseItem<Item>,
  changedFields: (stored: Item) => DocumentFields,
): Promise<void> {
  return runTransaction(async (transaction) => {
    const { data } = await transaction.get(path);
    const stored = data && parse(data);
    if (!stored) throw OperationError.objectNoDocument;
    const updatedAt = Timestamp.now();
    transaction.set(path, { ...changedFields(stored), updatedAt }, { merge: true });
  });
}
