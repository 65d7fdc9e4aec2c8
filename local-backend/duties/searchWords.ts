import { isDeepStrictEqual } from 'node:util';
import { splitWords } from '@/core/helpers/searchText';
import type { Fields, Write } from '../database/records';
import { textAt, textsAt } from '../fields';

/** Searches ask for folded words, so documents keep theirs folded in the same way. */
export function keepSearchWords(path: string, now: Fields | null, names: string[]): Write[] {
  if (!now) return [];
  const searchWords = [...new Set(names.flatMap((name) => splitWords(textAt(now, name))))];
  if (isDeepStrictEqual(textsAt(now, 'searchWords'), searchWords)) return [];
  return [{ update: path, changes: { searchWords } }];
}
