import { isDeepStrictEqual } from 'node:util';
import type { Fields, Records, Value, Write } from '../database/records';
import { dateAt, valueAt } from '../fields';
import { keepDocument } from './Duty';

type Changes = { [field: string]: Value };

/**
 * Comments and reviews are written in one place and read under what they are about: this keeps the
 * copy there, and in that document what sums all of them up.
 */
export function keepWithSummary(
  records: Records,
  subject: string,
  list: 'comments' | 'reviews',
  id: string,
  entry: Fields | null,
  sumUp: (entries: Fields[]) => Changes,
): Write[] {
  const copy = keepDocument(records, `${subject}/${list}/${id}`, entry);
  const present = records.get(subject);
  if (!present) return entry ? [] : copy;
  const others = records.list(`${subject}/${list}`).filter((other) => other.id !== id);
  const entries = others.map(({ fields }) => fields);
  const changes = sumUp(entry ? [...entries, entry] : entries);
  const isSo = Object.entries(changes).every(([field, value]) =>
    isDeepStrictEqual(valueAt(present, field), value),
  );
  return isSo ? copy : [{ update: subject, changes }, ...copy];
}

export function newest(entries: Fields[]): Fields | null {
  const timeOf = (entry: Fields) => dateAt(entry, 'createdAt')?.getTime() ?? 0;
  return entries.reduce<Fields | null>(
    (last, entry) => (last && timeOf(last) > timeOf(entry) ? last : entry),
    null,
  );
}

/** What was said about something goes with it. */
export function forgetEntries(
  records: Records,
  subject: string,
  list: 'comments' | 'reviews',
): Write[] {
  return records
    .list(`${subject}/${list}`)
    .flatMap(({ path, id }) => [{ delete: path }, { delete: `${list}/${id}` }]);
}
