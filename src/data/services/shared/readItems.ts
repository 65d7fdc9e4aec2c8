import { parseList } from '@/data/models/ModelParser';
import { readQuery } from '@/platform/cloud/documents';
import type { DocumentQuery } from '@/platform/cloud/documents.types';
import type { ParseItem } from './ListChanges';

/** What a query finds now. Documents that cannot be read are left out. */
export async function readItems<Item>(
  query: DocumentQuery,
  parse: ParseItem<Item>,
): Promise<Item[]> {
  const documents = await readQuery(query);
  return parseList(
    documents.map(({ data }) => data),
    parse,
  );
}
