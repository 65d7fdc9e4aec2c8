import type { StoredDocument } from './StoredDocument';

/** Something that happened and that the backend reacts to by itself. */
export type BackendEvent =
  | { kind: 'change'; path: string; before: StoredDocument | null; after: StoredDocument | null }
  | { kind: 'upload'; path: string }
  | { kind: 'accountDeleted'; uid: string };
