import { splitWords } from '@/core/helpers/searchText';
import type { Filter } from '@/platform/cloud/documents.types';

/** The database takes no more in one question. */
const MAXIMUM_WORDS = 30;

/** Finds documents with any of the text's words; without a word there is nothing to look for. */
export function searchWordsFilter(text: string | undefined): Filter | null {
  const words = [...new Set(splitWords(text))].slice(0, MAXIMUM_WORDS);
  if (words.length === 0) return null;
  return { field: 'searchWords', operator: 'array-contains-any', value: words };
}
