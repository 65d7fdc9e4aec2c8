import { Timestamp } from '@/platform/cloud/documents';
import type { Filter, FoundDocument, Sorting } from '@/platform/cloud/documents.types';

// A list is split at the moment when it was opened: pages hold what is older, a listener the rest.

export const newestFirst: Sorting[] = [{ field: 'createdAt', direction: 'desc' }];

export function createdBefore(date: Date): Filter {
  return { field: 'createdAt', operator: '<', value: Timestamp.fromDate(date) };
}

export function createdSince(date: Date): Filter {
  return { field: 'createdAt', operator: '>=', value: Timestamp.fromDate(date) };
}

/** Whether `newestFirst` puts the document behind the other one. */
export function isOlder(document: FoundDocument, other: FoundDocument): boolean {
  const time = timeOf(document);
  const otherTime = timeOf(other);
  return time === otherTime ? document.id < other.id : time < otherTime;
}

/** Exact, as the database compares it: a `Date` knows no microseconds. */
function timeOf({ data }: FoundDocument): string {
  const createdAt = data?.createdAt;
  return createdAt instanceof Timestamp ? createdAt.valueOf() : '';
}
