import type { FieldPath } from './fieldPaths';
import type { Filter, Order, Query } from './Query';
import { idOf, NAME_FIELD } from './StoredDocument';

/** An index over several fields, in the form in which the cloud's own tools read it. */
export interface CompositeIndex {
  collectionGroup: string;
  queryScope: string;
  fields: { fieldPath: string; order?: string; arrayConfig?: string }[];
}

/**
 * The index without which the cloud refuses the query. Null where it needs none: each single field
 * has its own, and they are combined as long as nothing but equality is asked for.
 */
export function compositeIndexFor({ collection, filters, order }: Query): CompositeIndex | null {
  const compared = filters.flatMap((filter) => comparedField(filter) ?? []);
  const isCompared = (path: string) => compared.some(({ fieldPath }) => fieldPath === path);
  const sorted = withoutImpliedName(order)
    .map(({ field, descending }) => ({
      fieldPath: textOf(field),
      order: descending ? 'DESCENDING' : 'ASCENDING',
    }))
    .filter(({ fieldPath }) => !isCompared(fieldPath));
  if (sorted.length === 0 || compared.length + sorted.length === 1) return null;
  return {
    collectionGroup: idOf(collection),
    queryScope: 'COLLECTION',
    fields: [...compared, ...sorted],
  };
}

/** Null for a range: its field is sorted by. */
function comparedField({ field, operator }: Filter): CompositeIndex['fields'][number] | null {
  switch (operator) {
    case 'EQUAL':
    case 'IN':
      return { fieldPath: textOf(field), order: 'ASCENDING' };
    case 'ARRAY_CONTAINS':
    case 'ARRAY_CONTAINS_ANY':
      return { fieldPath: textOf(field), arrayConfig: 'CONTAINS' };
    default:
      return null;
  }
}

/** Every index ends with the document's name, in the direction of the field before it. */
function withoutImpliedName(order: Order[]): Order[] {
  const [last, previous] = [order.at(-1), order.at(-2)];
  const isImplied =
    last?.field[0] === NAME_FIELD && last.descending === (previous?.descending ?? false);
  return isImplied ? order.slice(0, -1) : order;
}

function textOf(path: FieldPath): string {
  return path.join('.');
}
