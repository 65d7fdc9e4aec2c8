/*
 * Keeps the documents of a collection by path and answers queries by walking an index sorted in
 * the order asked for. Indexes are built at the first query that needs them, and `set` and
 * `delete` keep them up to date from then on.
 */
import { matches, type Order, type Query } from './Query';
import { SortedIndex } from './SortedIndex';
import type { StoredDocument } from './StoredDocument';

const MAXIMUM_INDEXES = 20;

/** The documents of one collection, with an index for each order that was asked for. */
export class Collection {
  private readonly documents = new Map<string, StoredDocument>();
  private readonly indexes = new Map<string, SortedIndex>();

  all(): Iterable<StoredDocument> {
    return this.documents.values();
  }

  set(document: StoredDocument): void {
    // Takes the former version out of the indexes, which would otherwise list the path twice.
    this.delete(document.path);
    this.documents.set(document.path, document);
    for (const index of this.indexes.values()) index.add(document);
  }

  delete(path: string): void {
    const document = this.documents.get(path);
    if (!document) return;
    this.documents.delete(path);
    for (const index of this.indexes.values()) index.remove(document);
  }

  find(query: Query): StoredDocument[] {
    const found: StoredDocument[] = [];
    // The loop compares the limit only after adding a document, so a limit of 0 would never stop
    // it.
    if (query.limit === 0) return found;
    for (const document of this.inOrder(query.order).between(query.start, query.end)) {
      if (!matches(document, query.filters)) continue;
      found.push(document);
      if (found.length === query.limit) break;
    }
    return found;
  }

  private inOrder(order: Order[]): SortedIndex {
    const key = JSON.stringify(order);
    const index = this.indexes.get(key) ?? new SortedIndex(order, this.documents.values());
    // Removing and adding again moves the key to the end of the map, so the first key is the one
    // unused for longest. A 21st order drops that one.
    this.indexes.delete(key);
    this.indexes.set(key, index);
    const [oldest] = this.indexes.keys();
    if (this.indexes.size > MAXIMUM_INDEXES && oldest) this.indexes.delete(oldest);
    return index;
  }
}
