/*
 * Keeps documents sorted by the values of their ordered fields, so that a range of them is found
 * by binary search rather than by a scan. Each document becomes an entry with its sort values read
 * once; the constructor sorts all entries, and add and remove then keep the array sorted with
 * single splices. Both placing a document and resolving a cursor go through compareKeys and
 * firstWhere, which rely on that order.
 */
import { compareValues } from './compareValues';
import type { Cursor, Order } from './Query';
import { type StoredDocument, valueAt } from './StoredDocument';
import type { WireValue } from './wireValues';

interface Entry {
  /**
   * Parallel to the order: keys[i] is the value of order[i].field.
   */
  keys: WireValue[];
  document: StoredDocument;
}

/** A collection's documents in one order. Those that lack an ordered field are not in it. */
export class SortedIndex {
  private readonly entries: Entry[];

  constructor(
    private readonly order: Order[],
    documents: Iterable<StoredDocument>,
  ) {
    this.entries = [...documents].flatMap((document) => this.entryOf(document) ?? []);
    this.entries.sort((a, b) => this.compareKeys(a.keys, b.keys));
  }

  add(document: StoredDocument): void {
    const entry = this.entryOf(document);
    if (entry) this.entries.splice(this.placeOf(entry), 0, entry);
  }

  /**
   * Takes out whatever entry stands at the document's place, so it must be given a document that
   * is in the index, with the same ordered values as when it was added.
   */
  remove(document: StoredDocument): void {
    const entry = this.entryOf(document);
    if (entry) this.entries.splice(this.placeOf(entry), 1);
  }

  *between(start: Cursor | null, end: Cursor | null): Generator<StoredDocument> {
    // Computed when the first document is pulled and then kept, so the entries must not change
    // while a caller is still iterating.
    const last = end ? this.placeOfCursor(end) : this.entries.length;
    for (let i = start ? this.placeOfCursor(start) : 0; i < last; i++) {
      const entry = this.entries[i];
      if (entry) yield entry.document;
    }
  }

  private entryOf(document: StoredDocument): Entry | null {
    const keys: WireValue[] = [];
    for (const { field } of this.order) {
      const value = valueAt(document, field);
      if (value === undefined) return null;
      keys.push(value);
    }
    return { keys, document };
  }

  private compareKeys(a: WireValue[], b: WireValue[]): number {
    for (let i = 0; i < this.order.length; i++) {
      const x = a[i];
      const y = b[i];
      // A cursor may give fewer values than there are ordered fields; entries that agree on the
      // given ones count as equal to it.
      if (x === undefined || y === undefined) return 0;
      const difference = compareValues(x, y);
      if (difference !== 0) return this.order[i]?.descending ? -difference : difference;
    }
    return 0;
  }

  private placeOf(entry: Entry): number {
    return this.firstWhere(({ keys }) => this.compareKeys(keys, entry.keys) >= 0);
  }

  private placeOfCursor({ values, before }: Cursor): number {
    return this.firstWhere(({ keys }) => {
      const difference = this.compareKeys(keys, values);
      // With keys 1, 2, 2, 3 and the cursor value 2, "before" gives place 1 and its opposite place
      // 3.
      return before ? difference >= 0 : difference > 0;
    });
  }

  /** Binary search for the first entry from which on the condition holds. */
  private firstWhere(holds: (entry: Entry) => boolean): number {
    let low = 0;
    let high = this.entries.length;
    while (low < high) {
      const middle = (low + high) >>> 1;
      const entry = this.entries[middle];
      // The condition must be false up to some entry and true from there on; if it holds nowhere,
      // the result is the length of the array.
      if (entry && holds(entry)) high = middle;
      else low = middle + 1;
    }
    return low;
  }
}
