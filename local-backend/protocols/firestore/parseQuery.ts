/*
 * Checks a query as the SDK sends it and turns it into the database's own `Query`. The small
 * schemas read fields, values, filters and cursors, and `querySchema` puts them together. Its last
 * step completes the order first, as the cursors depend on it. Exactly one collection may be
 * named, and with nothing beside its id, which refuses queries over collections of one name at
 * many places.
 */
import { z } from 'zod';
import { checkCollectionPath } from '../../database/documentPaths';
import { type FieldPath, parseFieldPath } from '../../database/fieldPaths';
import {
  type Cursor,
  type Filter,
  itemsOf,
  OPERATORS,
  type Order,
  type Query,
} from '../../database/Query';
import { NAME_FIELD } from '../../database/StoredDocument';
import type { WireValue } from '../../database/wireValues';
import { pathOf } from './names';
import { parseValue } from './parseValue';

/**
 * Paths are parsed at once, so the later steps compare their parts and not texts.
 */
const field = z.object({ fieldPath: z.string().transform(parseFieldPath) });
const value = z.unknown().transform((json) => parseValue(json));

/** The cloud's own limit. */
const MOST_CHOICES = 30;

/**
 * The number of choices is checked on the value as it was sent, before the filter is built, and
 * matters just for the two operators that take a list to choose from.
 */
const comparison = z
  .object({ fieldFilter: z.object({ field, op: z.enum(OPERATORS), value }) })
  .refine(
    ({ fieldFilter: { op, value } }) =>
      !['IN', 'ARRAY_CONTAINS_ANY'].includes(op) || itemsOf(value).length <= MOST_CHOICES,
    `A query has at most ${MOST_CHOICES} values to choose from`,
  )
  .transform(({ fieldFilter: { field, op, value } }) => filterOf(field.fieldPath, op, value));

/** How the SDK asks for `== null` and `!= null`. */
const nullTest = z
  .object({ unaryFilter: z.object({ field, op: z.enum(['IS_NULL', 'IS_NOT_NULL']) }) })
  .transform(({ unaryFilter: { field, op } }) =>
    filterOf(field.fieldPath, op === 'IS_NULL' ? 'EQUAL' : 'NOT_EQUAL', { nullValue: null }),
  );

/**
 * The two forms have different keys, `fieldFilter` and `unaryFilter`, so at most one of them fits.
 */
const filter = z.union([comparison, nullTest]);

/**
 * Conditions joined by AND become a plain list. Neither OR nor a group within a group gets
 * through. A lone filter arrives without this wrapping and is put in a list below.
 */
const allFilters = z
  .object({ compositeFilter: z.object({ op: z.literal('AND'), filters: z.array(filter) }) })
  .transform(({ compositeFilter }) => compositeFilter.filters);

/**
 * The values belong to the fields of the order by their position: the first value to the first
 * field, and so on.
 */
const cursor = z.object({ values: z.array(value), before: z.boolean().default(false) });

const order = z
  .object({ field, direction: z.enum(['ASCENDING', 'DESCENDING']) })
  .transform(({ field, direction }) => ({
    field: field.fieldPath,
    descending: direction === 'DESCENDING',
  }));

/** The cloud's description of a query, read into the database's own. */
export const querySchema = z
  .object({
    parent: z.string().transform(pathOf),
    structuredQuery: z.object({
      from: z.tuple([z.strictObject({ collectionId: z.string() })]),
      where: z.union([allFilters, filter.transform((only) => [only])]).default([]),
      orderBy: z.array(order).default([]),
      startAt: cursor.optional(),
      endAt: cursor.optional(),
      limit: z.int().positive().optional(),
    }),
  })
  .transform(({ parent, structuredQuery }): Query => {
    const { from, where, orderBy, startAt, endAt, limit } = structuredQuery;
    // Has to come before the cursors, whose last value may belong to the name added here. Ordered
    // by weight, the second value of a cursor is a document's name and becomes a path such as
    // "fish/crap".
    const order = withName(orderBy);
    const cursorOf = (given: Cursor | undefined) =>
      given
        ? { ...given, values: given.values.map((it, i) => ownName(order[i]?.field, it)) }
        : null;
    // For a top collection the parent is empty and drops out, which leaves "fish" and not "/fish".
    // Under "users/u1" the same collection becomes "users/u1/fish".
    return {
      collection: checkCollectionPath([parent, from[0].collectionId].filter(Boolean).join('/')),
      filters: where,
      order,
      start: cursorOf(startAt),
      end: cursorOf(endAt),
      limit: limit ?? null,
    };
  });

function filterOf(field: FieldPath, operator: Filter['operator'], value: WireValue): Filter {
  return { field, operator, value: ownName(field, value) };
}

/** The SDK always sends the name, too; without it the order would be left open. */
function withName(order: Order[]): Order[] {
  // The added name follows the direction of the last field: weight downwards is followed by name
  // downwards, and without any order the names go upwards.
  if (order.some(({ field }) => field[0] === NAME_FIELD)) return order;
  return [...order, { field: [NAME_FIELD], descending: order.at(-1)?.descending ?? false }];
}

/** Documents are known by their path here, and by their full name outside. */
function ownName(field: FieldPath | undefined, value: WireValue): WireValue {
  if (field?.[0] !== NAME_FIELD) return value;
  // A filter that chooses among several names brings them as a list, and each one is translated.
  if ('arrayValue' in value) {
    return { arrayValue: { values: value.arrayValue.values.map((one) => ownName(field, one)) } };
  }
  // Values other than references are left as they are, even when compared with the name.
  return 'referenceValue' in value ? { referenceValue: pathOf(value.referenceValue) } : value;
}
