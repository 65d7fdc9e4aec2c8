import type { DocumentChange, FoundDocument } from './documents.types';

/**
 * What happened between two answers of one query: first what left, then what is new or different,
 * in the query's order. The SDK's own list would miss what came in an answer that was passed over.
 */
export function changesBetween(
  before: FoundDocument[],
  after: FoundDocument[],
  isSame: (one: FoundDocument, other: FoundDocument) => boolean,
): DocumentChange[] {
  const known = new Map(before.map((document) => [document.path, document]));
  const kept = new Set(after.map(({ path }) => path));
  const changes: DocumentChange[] = before
    .filter(({ path }) => !kept.has(path))
    .map((document) => ({ type: 'removed', document }));
  for (const document of after) {
    const earlier = known.get(document.path);
    if (!earlier) changes.push({ type: 'added', document });
    else if (!isSame(earlier, document)) changes.push({ type: 'modified', document });
  }
  return changes;
}
