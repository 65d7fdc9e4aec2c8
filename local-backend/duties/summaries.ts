import { isDeepStrictEqual } from 'node:util';
import type { Fields, Records, Value, Write } from '../database/records';
import { dateAt, valueAt } from '../fields';
import { type Duty, keepDocument, whenChanged } from './Duty';

type Changes = { [field: string]: Value };

/** Likes, comments or reviews. They stand in a list under what they are about, which sums them up. */
export interface Reactions {
  list: 'likes' | 'comments' | 'reviews';
  /** Where the second document of each stands. */
  twinOf: (subject: string, id: string) => string;
  sumUp: (entries: Fields[]) => Changes;
}

/** Comments and reviews are written in one place and read under what they are about. */
export function listUnderSubject(
  { list, sumUp }: Reactions,
  subjectOf: (entry: Fields | null) => string | null,
): Duty {
  return whenChanged(`${list}/{id}`, ({ path, id, before, now }, records) => {
    // Deleted and written anew at once, it may be about something else.
    const subjects = new Set([subjectOf(before), subjectOf(now)]);
    return [...subjects].flatMap((subject) => {
      if (!subject) return [];
      const entry = subject === subjectOf(now) ? now : null;
      // Said while its subject was being deleted, it would stay where nobody finds it.
      if (entry && !records.get(subject)) return [{ delete: path }];
      const others = records.list(`${subject}/${list}`).filter((other) => other.id !== id);
      const entries = others.map(({ fields }) => fields);
      return [
        ...keepFields(records, subject, sumUp(entry ? [...entries, entry] : entries)),
        ...keepDocument(records, `${subject}/${list}/${id}`, entry),
      ];
    });
  });
}

/** What was said about something goes with it, unless it is written anew at once: then it knows all. */
export function followSubjects(
  collections: readonly string[],
  { list, twinOf, sumUp }: Reactions,
): Duty[] {
  return collections.map((collection) =>
    whenChanged(`${collection}/{subject}`, ({ path, now, isNew }, records) => {
      if (now && !isNew) return [];
      const entries = records.list(`${path}/${list}`);
      if (now) return keepFields(records, path, sumUp(entries.map(({ fields }) => fields)));
      return entries.flatMap((entry) => [
        { delete: entry.path },
        { delete: twinOf(path, entry.id) },
      ]);
    }),
  );
}

export function newest(entries: Fields[]): Fields | null {
  const timeOf = (entry: Fields) => dateAt(entry, 'createdAt')?.getTime() ?? 0;
  return entries.reduce<Fields | null>(
    (last, entry) => (last && timeOf(last) > timeOf(entry) ? last : entry),
    null,
  );
}

/** What nobody has reacted to may leave the fields out. */
function keepFields(records: Records, path: string, changes: Changes): Write[] {
  const present = records.get(path);
  const isSo = Object.entries(changes).every(([field, value]) =>
    isDeepStrictEqual(valueAt(present, field) || null, value || null),
  );
  return present && !isSo ? [{ update: path, changes }] : [];
}
