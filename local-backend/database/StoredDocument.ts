import { type FieldPath, fieldAt } from './fieldPaths';
import type { WireFields, WireValue } from './wireValues';

/** Never changed in place: a write makes a new one. */
export interface StoredDocument {
  readonly path: string;
  readonly fields: WireFields;
  readonly createTime: string;
  /** Also the document's version: no two commits share one. */
  readonly updateTime: string;
}

/** Queries name a document's own path so, beside its fields. */
export const NAME_FIELD = '__name__';

export function valueAt(document: StoredDocument, path: FieldPath): WireValue | undefined {
  if (path[0] === NAME_FIELD) return { referenceValue: document.path };
  return fieldAt(document.fields, path);
}

export function collectionOf(path: string): string {
  return path.slice(0, path.lastIndexOf('/'));
}

export function idOf(path: string): string {
  return path.slice(path.lastIndexOf('/') + 1);
}
