import type { CompositeIndex } from './database/compositeIndexes';
import type { Change, Fields, Records } from './database/records';

/** Who asks, known from the token of the request. */
export interface Caller {
  uid: string | null;
  /** The account is blocked for the time being (`Accounts.isDisabled`). */
  isDisabled: boolean;
}

/** The one place that says who may do what. */
export interface AccessRules {
  mayRead(caller: Caller, path: string, document: Fields | null, records: Records): boolean;
  mayQuery(caller: Caller, collection: string, records: Records): boolean;
  /**
   * `before` is null for a new document, `after` for a deleted one. `together` are the paths of all
   * documents that the same commit writes.
   */
  mayWrite(
    caller: Caller,
    path: string,
    before: Fields | null,
    after: Fields | null,
    records: Records,
    together: ReadonlySet<string>,
  ): boolean;
  mayUpload(caller: Caller, path: string, contentType: string, records: Records): boolean;
}

export interface NewAccount {
  uid?: string;
  email: string;
  password: string;
  name?: string;
}

export interface Accounts {
  /** Answers the new account's uid. */
  create(account: NewAccount): string;
  delete(uid: string): void;
  setDisabled(uid: string, disabled: boolean): void;
  isDisabled(uid: string): boolean;
  emailOf(uid: string): string | null;
}

/** How a file is handed out. */
export interface FileMetadata {
  contentType: string;
  /** How long phones may keep it without asking again. */
  cacheControl?: string;
}

/** Stored files, by path inside the bucket. */
export interface Files {
  get(path: string): FileMetadata | null;
  read(path: string): Buffer | null;
  write(path: string, bytes: Buffer, metadata: FileMetadata): void;
  delete(path: string): void;
  list(prefix: string): string[];
}

export interface PushMessage {
  title: string;
  body: string;
  data: Record<string, string>;
}

export interface PushChannel {
  send(token: string, message: PushMessage): void;
}

export interface BackendServices {
  records: Records;
  accounts: Accounts;
  files: Files;
  push: PushChannel;
}

/** Refuses by throwing a `RequestError`. */
export type Callable = (
  payload: unknown,
  caller: Caller,
  services: BackendServices,
) => Promise<unknown>;

/** What a backend does beyond storing: rules, callables, and its own work after each change. */
export interface Backend {
  access: AccessRules;
  /** Queries that need another one are refused; without a list none is. */
  indexes?: CompositeIndex[];
  callables: Record<string, Callable>;
  /** Called in order, after the write was answered. */
  onChange(change: Change, services: BackendServices): Promise<void>;
  onUpload(path: string, services: BackendServices): Promise<void>;
  onAccountDeleted?(uid: string, services: BackendServices): Promise<void>;
}
