/*
 * Describes a query as plain data and decides whether a document passes its filters. For each
 * filter, matches fetches the field's value from the document and hands it to holds, which picks
 * the test for the operator. Equality and order both come from compareValues, so filters agree
 * with the order in which SortedIndex keeps the documents.
 */
import { compareValues, equalValues, haveSameKind } from './compareValues';
import type { FieldPath } from './fieldPaths';
import { type StoredDocument, valueAt } from './StoredDocument';
import type { WireValue } from './wireValues';

export interface Query {
  /** Path of the collection. */
  collection: string;
  /** Each of them must hold. */
  filters: Filter[];
  /** Ends with the document's name, so that no two documents have the same place. */
  order: Order[];
  start: Cursor | null;
  /**
   * Together with start it cuts out a range: among the sort values 1, 2, 2, 3 and with a cursor at
   * 2, a start that is "before" takes in both 2s, an end that is "before" leaves both out.
   */
  end: Cursor | null;
  limit: number | null;
}

export interface Order {
  field: FieldPath;
  descending: boolean;
}

/** A place in the order, given by the values of its first fields: before or after what has them. */
export interface Cursor {
  values: WireValue[];
  before: boolean;
}

export interface Filter {
  field: FieldPath;
  operator: (typeof OPERATORS)[number];
  value: WireValue;
}

export const OPERATORS = [
  'EQUAL',
  'NOT_EQUAL',
  'LESS_THAN',
  'LESS_THAN_OR_EQUAL',
  'GREATER_THAN',
  'GREATER_THAN_OR_EQUAL',
  'ARRAY_CONTAINS',
  'ARRAY_CONTAINS_ANY',
  'IN',
] as const;

export function matches(document: StoredDocument, filters: Filter[]): boolean {
  return filters.every((filter) => {
    const value = valueAt(document, filter.field);
    // A missing field fails every operator, NOT_EQUAL included, while an empty list of filters
    // lets the document pass.
    return value !== undefined && holds(filter, value);
  });
}

function holds({ operator, value: wanted }: Filter, value: WireValue): boolean {
  switch (operator) {
    case 'EQUAL':
      return equalValues(value, wanted);
    case 'NOT_EQUAL':
      return !equalValues(value, wanted) && !('nullValue' in value);
    case 'LESS_THAN':
      // Without the check of the kind, the number 5 would count as less than the text "a", since
      // compareValues also ranks different kinds.
      return haveSameKind(value, wanted) && compareValues(value, wanted) < 0;
    case 'LESS_THAN_OR_EQUAL':
      return haveSameKind(value, wanted) && compareValues(value, wanted) <= 0;
    case 'GREATER_THAN':
      return haveSameKind(value, wanted) && compareValues(value, wanted) > 0;
    case 'GREATER_THAN_OR_EQUAL':
      return haveSameKind(value, wanted) && compareValues(value, wanted) >= 0;
    case 'ARRAY_CONTAINS':
      return isIn(wanted, itemsOf(value));
    case 'ARRAY_CONTAINS_ANY':
      // One shared item is enough: [a, b] wanted and [b, c] stored holds.
      return itemsOf(wanted).some((item) => isIn(item, itemsOf(value)));
    case 'IN':
      return isIn(value, itemsOf(wanted));
  }
}

/**
 * Anything but an array counts as an empty list, so the array operators fail on it instead of
 * throwing.
 */
export function itemsOf(value: WireValue): WireValue[] {
  return 'arrayValue' in value ? value.arrayValue.values : [];
}

function isIn(value: WireValue, list: WireValue[]): boolean {
  return list.some((item) => equalValues(item, value));
}
