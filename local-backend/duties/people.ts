import { isDeepStrictEqual } from 'node:util';
import type { Fields, Records } from '../database/records';
import { numberAt, pick, textAt } from '../fields';

const NAMED = ['uuid', 'firstName', 'lastName', 'username', 'avatarImage'] as const;

/** The points from which on each level is reached. */
export const LEVELS = [5, 300, 500, 700, 1000, 3000, 5000, 7000, 10000, 30000, 40000, 50000];

/** What other documents tell of a person: the name, the picture and, for the badge, the points. */
export function shownPerson(user: Fields): Fields;
export function shownPerson(user: Fields | null): Fields | null;
export function shownPerson(user: Fields | null): Fields | null {
  return user && pick(user, [...NAMED, 'experience']);
}

export function personOf(records: Records, uid: string): Fields | null {
  return shownPerson(records.get(`users/${uid}`));
}

/** Points matter only when they lead to another level. */
export function looksSame(person: Fields, other: Fields): boolean {
  return (
    levelOf(person) === levelOf(other) && isDeepStrictEqual(pick(person, NAMED), pick(other, NAMED))
  );
}

function levelOf(person: Fields): number {
  const points = numberAt(person, 'experience.pointCount');
  return LEVELS.filter((minimum) => points >= minimum).length;
}

export function nameOf(person: Fields | null): string {
  const names = [textAt(person, 'firstName'), textAt(person, 'lastName')].filter(Boolean).join(' ');
  return names || textAt(person, 'username') || 'Un pescar';
}
