import type { Fields, Records, Write } from '../database/records';
import { numberAt } from '../fields';
import { keepDocument } from './Duty';

/** A number in a document that counts the entries of a list. */
export interface Count {
  document: string;
  field: string;
  /** What an entry counts for. */
  amount: (entry: Fields) => number;
}

export const one = () => 1;

export interface List {
  path: string;
  counts: Count[];
}

/**
 * Keeps an entry in a list, or out of it for null. The counts move in the same commit, and only
 * when the entry comes, goes or changes: nothing is ever counted twice.
 */
export function keepEntry(records: Records, list: List, id: string, entry: Fields | null): Write[] {
  const path = `${list.path}/${id}`;
  const writes = keepDocument(records, path, entry);
  if (writes.length === 0) return [];
  const present = records.get(path);
  const counts = list.counts.flatMap(({ document, field, amount }): Write[] => {
    const difference = (entry ? amount(entry) : 0) - (present ? amount(present) : 0);
    if (difference === 0) return [];
    const count = numberAt(records.get(document), field) + difference;
    return [{ update: document, changes: { [field]: count } }];
  });
  // Screens show a list once its count says that there is something in it.
  return [...counts, ...writes];
}
