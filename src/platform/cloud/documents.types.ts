import type { FieldValue, GeoPoint, Timestamp } from 'firebase/firestore';

/** A value as the database stores it. Dates are `Timestamp`, positions are `GeoPoint`. */
export type DocumentValue =
  | string
  | number
  | boolean
  | null
  | Timestamp
  | GeoPoint
  | DocumentValue[]
  | { [field: string]: DocumentValue };

export type DocumentFields = { [field: string]: DocumentValue };

/** By dotted path: "settings.likes". */
export type DocumentChanges = { [path: string]: DocumentValue | FieldValue };

export interface DocumentSnapshot {
  id: string;
  /** From the root: "users/u1/catches/c1". */
  path: string;
  /** Null when there is no such document. */
  data: DocumentFields | null;
}

/** A document that a query found. */
export interface FoundDocument extends DocumentSnapshot {
  /** Null when the document can't be read. */
  data: DocumentFields | null;
}

export interface Filter {
  field: string;
  operator: '<' | '<=' | '==' | '>=' | '>' | 'in' | 'array-contains' | 'array-contains-any';
  value: DocumentValue;
}

export interface Sorting {
  field: string;
  direction: 'asc' | 'desc';
}

export interface DocumentQuery {
  /** Path of the collection: "users/u1/catches". */
  collection: string;
  filters?: Filter[];
  order?: Sorting[];
  /** The page begins behind this document. */
  startAfter?: FoundDocument | null;
  /** The page ends with this document, or where it stood. */
  endAt?: FoundDocument | null;
  limit?: number;
}

export interface DocumentChange {
  /** "removed" carries the document as it was last. */
  type: 'added' | 'modified' | 'removed';
  document: FoundDocument;
}

export interface QuerySnapshot {
  /** What the query holds now, in its order. */
  documents: FoundDocument[];
  /** What changed since the answer before; everything is "added" in the first one. */
  changes: DocumentChange[];
}

export interface Transaction {
  get(path: string): Promise<DocumentSnapshot>;
  set(path: string, fields: DocumentFields, options?: { merge: boolean }): void;
  delete(path: string): void;
}
