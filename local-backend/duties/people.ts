import type { Fields, Records } from '../database/records';
import { pick, textAt } from '../fields';

const SHOWN = ['uuid', 'firstName', 'lastName', 'username', 'avatarImage'] as const;

/** What other documents tell of a person: the name and the picture. */
export function shownPerson(user: Fields): Fields;
export function shownPerson(user: Fields | null): Fields | null;
export function shownPerson(user: Fields | null): Fields | null {
  return user && pick(user, SHOWN);
}

export function personOf(records: Records, uid: string): Fields | null {
  return shownPerson(records.get(`users/${uid}`));
}

export function nameOf(person: Fields | null): string {
  const names = [textAt(person, 'firstName'), textAt(person, 'lastName')].filter(Boolean).join(' ');
  return names || textAt(person, 'username') || 'Un pescar';
}
