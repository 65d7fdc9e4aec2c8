import { isDeepStrictEqual } from 'node:util';
import type { PushMessage } from '../backend';
import type { Change, Fields, Records, Write } from '../database/records';
import { type PathIds, collectionsOf, idsIn } from '../pathPattern';

/** What a duty brings about. Its writes are confirmed together, then the rest follows. */
export type Effect = Write | { send: PushMessage; to: string } | { removeFiles: string };

/**
 * A change as a duty sees it. `now` is the document as it stands when the duty runs, not as it was
 * when it changed: so an event that comes twice, or late, does no harm. `after` only tells whether
 * this change is one that a long work follows from.
 */
export interface Occasion {
  path: string;
  before: Fields | null;
  after: Fields | null;
  now: Fields | null;
  isNew: boolean;
  at: Date;
}

export interface Duty {
  /** Whose documents it follows: "users/followers". */
  collections: string;
  effectsOf(change: Change, records: Records, at: Date): Effect[];
}

/** Declares a duty: which documents it follows, and what must hold after one has changed. */
export function whenChanged<Pattern extends string>(
  pattern: Pattern,
  work: (occasion: Occasion & PathIds<Pattern>, records: Records) => Effect[],
): Duty {
  return {
    collections: collectionsOf(pattern),
    effectsOf({ path, before, after }, records, at) {
      const now = records.get(path);
      const isNew = !before && now !== null;
      return work({ ...idsIn(pattern, path), path, before, after, now, isNew, at }, records);
    },
  };
}

/** Writes the document, or removes it for null, unless it is so already. */
export function keepDocument(records: Records, path: string, fields: Fields | null): Write[] {
  if (isDeepStrictEqual(records.get(path), fields)) return [];
  return [fields ? { set: path, fields } : { delete: path }];
}
