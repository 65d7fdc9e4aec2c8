import {
  type DocumentSnapshot as FirebaseSnapshot,
  type QueryDocumentSnapshot,
  snapshotEqual,
} from 'firebase/firestore';
import type { DocumentSnapshot, FoundDocument } from './documents.types';

/** The SDK's own record of each found document: a next page begins behind it. */
const originals = new WeakMap<FoundDocument, QueryDocumentSnapshot>();

/** A long list stays in memory: its fields are there once, in the SDK's form. */
export function toFoundDocument(original: QueryDocumentSnapshot): FoundDocument {
  const found = {
    id: original.id,
    path: original.ref.path,
    get data() {
      return original.data();
    },
  };
  originals.set(found, original);
  return found;
}

export function toSnapshot(original: FirebaseSnapshot): DocumentSnapshot {
  return { id: original.id, path: original.ref.path, data: original.data() ?? null };
}

export function originalOf(found: FoundDocument): QueryDocumentSnapshot {
  const original = originals.get(found);
  if (!original) throw new Error(`${found.path} was not found by a query.`);
  return original;
}

export function isSameVersion(one: FoundDocument, other: FoundDocument): boolean {
  return snapshotEqual(originalOf(one), originalOf(other));
}
