import {
  type DocumentSnapshot as FirebaseSnapshot,
  type QueryDocumentSnapshot,
  snapshotEqual,
} from 'firebase/firestore';
import type { DocumentSnapshot, FoundDocument } from './documents.types';

/** Long lists of them stay in memory: so all is read from the SDK's own record when it is needed. */
class QueriedDocument implements FoundDocument {
  constructor(readonly original: QueryDocumentSnapshot) {}

  get id() {
    return this.original.id;
  }

  get path() {
    return this.original.ref.path;
  }

  /** The SDK throws at a value that is none, and one such document must not spoil a whole list. */
  get data() {
    try {
      return this.original.data();
    } catch {
      return null;
    }
  }
}

export function toFoundDocument(original: QueryDocumentSnapshot): FoundDocument {
  return new QueriedDocument(original);
}

export function toSnapshot(original: FirebaseSnapshot): DocumentSnapshot {
  return { id: original.id, path: original.ref.path, data: original.data() ?? null };
}

/** Marks a place in the order of a query. */
export function originalOf(found: FoundDocument): QueryDocumentSnapshot {
  if (found instanceof QueriedDocument) return found.original;
  throw new Error(`${found.path} was not found by a query.`);
}

export function isSameVersion(one: FoundDocument, other: FoundDocument): boolean {
  return snapshotEqual(originalOf(one), originalOf(other));
}
