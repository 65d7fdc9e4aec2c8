import type { StoredDocument } from '../../database/StoredDocument';
import { nameOf } from './names';

/** A document as the cloud SDK reads it. */
export function wireDocument({ path, ...document }: StoredDocument) {
  return { name: nameOf(path), ...document };
}
