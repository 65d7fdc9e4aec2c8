/*
 * Tells paths of documents from paths of collections by their number of parts, and throws
 * INVALID_ARGUMENT for the wrong sort. Both checks end in checkPath and return the path unchanged,
 * so they can wrap an argument.
 */
import { RequestError } from '../RequestError';

/** Refuses what is no path of a document ("users/u1", "users/u1/followers/u2"). */
export function checkDocumentPath(path: string): string {
  // Names of collections and documents alternate: "users/u1" has two parts, "users/u1/followers"
  // three. "users/" also has two and gets through here, but checkPath refuses its empty second
  // part.
  if (path.split('/').length % 2 !== 0) throw invalid(`"${path}" is a collection, no document`);
  return checkPath(path);
}

export function checkCollectionPath(path: string): string {
  if (path.split('/').length % 2 !== 1) throw invalid(`"${path}" is a document, no collection`);
  return checkPath(path);
}

export function checkPath(path: string): string {
  if (path.split('/').some((part) => part === '' || part === '.' || part === '..')) {
    throw invalid(`"${path}" has a part that is empty, "." or ".."`);
  }
  return path;
}

function invalid(message: string): RequestError {
  return new RequestError('INVALID_ARGUMENT', message);
}
