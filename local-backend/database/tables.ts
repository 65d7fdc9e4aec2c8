import type { Account } from '../protocols/accounts/Account';
import type { Mail } from '../protocols/accounts/Mail';
import type { BackendEvent } from './BackendEvent';
import type { StoredFile } from '../protocols/files/StoredFile';
import type { ShareLink } from '../protocols/links/ShareLink';
import type { PushMailbox } from '../protocols/push/PushMailbox';
import type { StoredDocument } from './StoredDocument';

/** All that the backend keeps, as it stands in the journal. */
export interface Rows {
  /** By path. */
  documents: StoredDocument;
  /** By uid. */
  accounts: Account;
  /** By the code in the mail's link. */
  mails: Mail;
  /** By path. */
  files: StoredFile;
  /** What the backend still has to react to, by event id. */
  events: BackendEvent;
  /** By token. */
  pushMailboxes: PushMailbox;
  /** By id. */
  shareLinks: ShareLink;
  /** By purpose. */
  secrets: string;
}

type TableName = keyof Rows;

type Tables = { [Name in TableName]: Map<string, Rows[Name]> };

/** One row as it is from now on; null when it is gone. */
export type RowChange = { [Name in TableName]: ChangeOf<Name> }[TableName];
type ChangeOf<Name extends TableName> = [table: Name, key: string, row: Rows[Name] | null];

export function emptyTables(): Tables {
  return {
    documents: new Map(),
    accounts: new Map(),
    mails: new Map(),
    files: new Map(),
    events: new Map(),
    pushMailboxes: new Map(),
    shareLinks: new Map(),
    secrets: new Map(),
  };
}

export function applyChange<Name extends TableName>(
  tables: Tables,
  [table, key, row]: ChangeOf<Name>,
): void {
  const rows: Map<string, Rows[Name]> = tables[table];
  if (row === null) rows.delete(key);
  else rows.set(key, row);
}

export function allRows(tables: Tables): RowChange[] {
  return [
    ...rowsOf('documents', tables),
    ...rowsOf('accounts', tables),
    ...rowsOf('mails', tables),
    ...rowsOf('files', tables),
    ...rowsOf('events', tables),
    ...rowsOf('pushMailboxes', tables),
    ...rowsOf('shareLinks', tables),
    ...rowsOf('secrets', tables),
  ];
}

function rowsOf<Name extends TableName>(name: Name, tables: Tables): ChangeOf<Name>[] {
  return [...tables[name]].map(([key, row]) => [name, key, row]);
}
