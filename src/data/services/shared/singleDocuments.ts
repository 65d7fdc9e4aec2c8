import { OperationError } from '@/core/OperationError';
import { readDocument } from '@/platform/cloud/documents';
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
