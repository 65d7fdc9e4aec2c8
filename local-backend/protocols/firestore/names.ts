/*
 * Translates between the short paths used inside the backend and the full names on the wire, and
 * refuses names outside this project's database.
 */
import { PROJECT } from '../project';
import { RequestError } from '../../RequestError';

const ROOT = `projects/${PROJECT}/databases/(default)/documents`;

/** The cloud's full name of a document. */
export function nameOf(path: string): string {
  return `${ROOT}/${path}`;
}

export function pathOf(name: string): string {
  // The root itself is the parent of the top collections and becomes an empty path.
  if (name === ROOT) return '';
  if (name.startsWith(`${ROOT}/`)) return name.slice(ROOT.length + 1);
  throw new RequestError('INVALID_ARGUMENT', `"${name}" is not in ${ROOT}`);
}
