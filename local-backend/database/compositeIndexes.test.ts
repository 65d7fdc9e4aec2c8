/*
 * Checks which composite index compositeIndexFor asks for, one row for each shape of query. The
 * helpers build filters and orders from dotted names, and the test turns the resulting index into
 * a short text to compare with the row's last item, where null means that no index is needed.
 */
import { compositeIndexFor } from './compositeIndexes';
import type { Filter, Order } from './Query';

/**
 * The value is a mere filler, since the index depends on the field and the operator alone.
 */
const filter = (field: string, operator: Filter['operator']): Filter => ({
  field: field.split('.'),
  operator,
  value: { nullValue: null },
});
const up = (field: string): Order => ({ field: field.split('.'), descending: false });
const down = (field: string): Order => ({ field: field.split('.'), descending: true });

// The direction of the name matters: after "date asc" an ascending name is implied and left out of
// the index, but after "date desc" it has to be listed.
it.each<[string, Filter[], Order[], string | null]>([
  ['everything', [], [up('__name__')], null],
  ['one order', [], [down('date'), down('__name__')], null],
  ['a range in its order', [filter('date', 'LESS_THAN')], [down('date'), down('__name__')], null],
  [
    'equality alone',
    [filter('user.uuid', 'EQUAL'), filter('words', 'ARRAY_CONTAINS_ANY')],
    [up('__name__')],
    null,
  ],
  ['the order of an equal field', [filter('count', 'EQUAL')], [up('count'), up('__name__')], null],
  ['two orders', [], [down('points'), up('date'), up('__name__')], 'points desc, date asc'],
  ['the names against the order', [], [down('date'), up('__name__')], 'date desc, __name__ asc'],
  [
    'equality in the order of another field',
    [filter('isBest', 'EQUAL'), filter('date', 'LESS_THAN')],
    [down('date'), down('__name__')],
    'isBest asc, date desc',
  ],
  [
    'a word in the order of another field',
    [filter('words', 'ARRAY_CONTAINS')],
    [down('rating'), down('__name__')],
    'words contains, rating desc',
  ],
])('%s', (_name, filters, order, expected) => {
  const limits = { start: null, end: null, limit: 10 };
  const index = compositeIndexFor({ collection: 'users/u1/catches', filters, order, ...limits });
  // "ASCENDING" shrinks to "asc" and "DESCENDING" to "desc", while "CONTAINS" has no such ending
  // and just becomes "contains".
  const fields = index?.fields.map(
    ({ fieldPath, order, arrayConfig }) =>
      `${fieldPath} ${(order ?? arrayConfig)?.replace('ENDING', '').toLowerCase()}`,
  );
  expect(fields?.join(', ') ?? null).toBe(expected);
});
