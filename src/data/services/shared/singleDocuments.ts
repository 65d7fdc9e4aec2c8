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

/** Changes a document's fields. What was deleted meanwhile stays deleted. */
export function changeDocument(path: string, changes: DocumentFields): Promise<void> {
  return runTransaction(async (transaction) => {
    const { data } = await transaction.get(path);
    if (!data) throw OperationError.objectNoDocument;
    transaction.set(path, changes, { merge: true });
  });
}
