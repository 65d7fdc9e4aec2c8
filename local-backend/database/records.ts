/** A place on the map. */
export interface Position {
  latitude: number;
  longitude: number;
}

/** What a document's field may hold, in plain values. */
export type Value =
  null | boolean | number | string | Date | Position | Value[] | { [field: string]: Value };

export type Fields = { readonly [field: string]: Value };

export interface Found {
  path: string;
  id: string;
  fields: Fields;
}

export type Write =
  /** The whole document, new or replaced. */
  | { set: string; fields: Fields }
  /** Fields by dotted path; undefined removes one. Without the document nothing happens. */
  | { update: string; changes: { [dottedPath: string]: Value | undefined } }
  | { delete: string };

export interface ListOptions {
  where?: [field: string, is: Value][];
  /** Documents without an ordered field drop out. Ends with the document's id when left out. */
  orderBy?: [field: string, direction: 'asc' | 'desc'][];
  limit?: number;
}

/** The documents as the backend's own code sees them: no access rules, paths such as "users/u1". */
export interface Records {
  get(path: string): Fields | null;
  list(collection: string, options?: ListOptions): Found[];
  /** Over all collections of that name: "likes" lists those of every catch and post. */
  listGroup(name: string, options?: ListOptions): Found[];
  /** All or nothing. Everybody who listens and the backend's duties learn of it. */
  commit(writes: Write[]): void;
}

/** One document's change, after it was confirmed. `id` is the same when the event is repeated. */
export interface Change {
  id: string;
  path: string;
  before: Fields | null;
  after: Fields | null;
}
