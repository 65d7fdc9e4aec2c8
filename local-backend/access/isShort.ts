import type { Fields } from '../database/records';

/** Far more than the app's longest texts. */
const MOST_CHARACTERS = 50_000;

/**
 * What people write is copied into what others read: a comment into the catch, a name into
 * everything. So it must not fill documents. `kept` are the fields that the backend keeps.
 */
export function isShort(document: Fields, kept: string[] = []): boolean {
  const written = Object.entries(document).filter(([field]) => !kept.includes(field));
  return JSON.stringify(written).length <= MOST_CHARACTERS;
}
