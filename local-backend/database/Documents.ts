/*
 * Reads, queries and commits documents on top of the database's rows. The database holds the
 * documents by path, while the collections here hold the same ones for sorted queries, so both
 * must change together. A commit goes through in a fixed order: check all writes, keep them with
 * their events, update the collections, then tell the listeners.
 */
import { Collection } from './Collection';
import type { Database } from './Database';
import { checkSize } from './documentSize';
import { matches, type Order, type Query } from './Query';
import { SortedIndex } from './SortedIndex';
import { collectionOf, idOf, type StoredDocument } from './StoredDocument';
import type { RowChange } from './tables';
import type { WireFields } from './wireValues';

/** Documents to be stored by path; null deletes. */
export type DocumentWrites = Map<string, WireFields | null>;

export interface DocumentChange {
  path: string;
  before: StoredDocument | null;
  after: StoredDocument | null;
}

type Listener = (changes: DocumentChange[], version: string) => void;

/** All documents, grouped by collection. */
export class Documents {
  private readonly collections = new Map<string, Collection>();
  private readonly listeners = new Set<Listener>();
  /**
   * Microseconds since 1970 of the latest version given out or loaded.
   */
  private lastMicrosecond = 0;

  /** `eventsOf` gives the rows that are to be kept together with the changes. */
  constructor(
    private readonly database: Database,
    private readonly eventsOf: (changes: DocumentChange[]) => RowChange[],
  ) {
    for (const document of database.tables.documents.values()) {
      this.collection(document.path).set(document);
      // `Date.parse` knows only milliseconds, so 1000 microseconds are added: a stored time ending
      // in .123456 is read as .123 and counts as .124, which is not earlier than the real one.
      const written = Date.parse(document.updateTime) * 1000;
      this.lastMicrosecond = Math.max(this.lastMicrosecond, written + 1000);
    }
  }

  get(path: string): StoredDocument | null {
    return this.database.tables.documents.get(path) ?? null;
  }

  find(query: Query): StoredDocument[] {
    return this.collections.get(query.collection)?.find(query) ?? [];
  }

  /** Over all collections whose path ends in the name. */
  findInGroup(name: string, query: Query): StoredDocument[] {
    const documents: StoredDocument[] = [];
    for (const [path, collection] of this.collections) {
      if (idOf(path) === name) documents.push(...collection.all());
    }
    const found = documents.filter((document) => matches(document, query.filters));
    // A limit of null becomes undefined, with which `slice` keeps everything.
    return sorted(found, query.order).slice(0, query.limit ?? undefined);
  }

  /** All or nothing; answers the version that the written documents have now. */
  commit(writes: DocumentWrites): string {
    const version = this.nextVersion();
    const changes: DocumentChange[] = [];
    // Nothing is stored in this loop, so a document that `checkSize` refuses by throwing leaves
    // the others unwritten too. Deleting a path that holds nothing makes no change.
    for (const [path, fields] of writes) {
      const before = this.get(path);
      if (fields) checkSize(path, fields);
      const createTime = before?.createTime ?? version;
      const after = fields && { path, fields, createTime, updateTime: version };
      if (before || after) changes.push({ path, before, after });
    }
    const rows = changes.map(({ path, after }): RowChange => ['documents', path, after]);
    // Must come before the collections change: when the write throws, they still match the
    // database. Documents and events go in one write, so neither is kept without the other.
    this.database.write([...rows, ...this.eventsOf(changes)]);
    for (const { path, after } of changes) {
      if (after) this.collection(path).set(after);
      else this.collection(path).delete(path);
    }
    // Goes through a copy, so listeners may come or go while they are being called.
    for (const listener of [...this.listeners]) listener(changes, version);
    return version;
  }

  observe(listener: Listener): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  /** The present time in microseconds, later than every version before. */
  nextVersion(): string {
    // Two commits within the same millisecond differ by one microsecond, and a clock that was set
    // back can't make versions go backwards.
    this.lastMicrosecond = Math.max(this.lastMicrosecond + 1, Date.now() * 1000);
    // A count of 1_749_751_200_500_001 gives 2025-06-12T18:00:00 and the fraction 500001, padded
    // to nine digits. The fixed width lets versions be compared as texts.
    const seconds = new Date(Math.floor(this.lastMicrosecond / 1000)).toISOString().slice(0, 19);
    const fraction = String(this.lastMicrosecond % 1_000_000).padStart(6, '0');
    return `${seconds}.${fraction}000Z`;
  }

  /**
   * Creates the collection when it is missing; `find` looks it up directly, so queries leave no
   * empty ones behind.
   */
  private collection(documentPath: string): Collection {
    const path = collectionOf(documentPath);
    const collection = this.collections.get(path) ?? new Collection();
    this.collections.set(path, collection);
    return collection;
  }
}

function sorted(documents: StoredDocument[], order: Order[]): StoredDocument[] {
  return [...new SortedIndex(order, documents).between(null, null)];
}
