import type { DocumentChange } from '@/platform/cloud/documents.types';
import type { Callbacks } from './Callbacks';

export interface PageRequest {
  limit: number;
  /** When the list was opened: its pages hold what is older. */
  date: Date;
}

/** What a listener of a list tells: at first all that it found, later only what has changed. */
export interface ListChanges<Item> {
  added: Item[];
  updated: Item[];
  deleted: Item[];
  /** Set in the first answer of a page. Any other answer only changes what the list holds. */
  page?: { isLast: boolean };
  /** Set when the list had ended, and more has come than its last page holds. */
  goesOn?: boolean;
}

export type ListCallbacks<Item> = Callbacks<ListChanges<Item>>;

export type ParseItem<Item> = (data: unknown) => Item | undefined;

/** Documents that cannot be read are left out. */
export function toListChanges<Item>(
  changes: DocumentChange[],
  parse: ParseItem<Item>,
): ListChanges<Item> {
  const itemsOf = (type: DocumentChange['type']) =>
    changes
      .filter((change) => change.type === type)
      .map(({ document }) => parse(document.data))
      .filter((item) => item !== undefined);
  return { added: itemsOf('added'), updated: itemsOf('modified'), deleted: itemsOf('removed') };
}
