/*
 * Tries single wire values at the edges of what `parseValue` accepts. The first table must come
 * back unchanged, the second must be refused with INVALID_ARGUMENT and not with some other error.
 */
import { PROJECT } from '../project';
import { parseValue } from './parseValue';

const documents = `projects/${PROJECT}/databases/(default)/documents`;
const map = (fields: object) => ({ mapValue: { fields } });
const list = (...values: object[]) => ({ arrayValue: { values } });
/**
 * Puts a null into `depth` maps: `nested(2)` is a map in a map with the null inside. The tables
 * use 20, the deepest allowed, and 21.
 */
const nested = (depth: number): object =>
  depth === 0 ? { nullValue: null } : map({ a: nested(depth - 1) });

// Among these are the smallest 64-bit integer, the corners of the map, and a list within a map
// within a list, which is allowed although a list directly in a list is not.
it.each<[object]>([
  [{ integerValue: '-9223372036854775808' }],
  [{ doubleValue: 'Infinity' }],
  [{ timestampValue: '0001-02-28T23:59:59.123456789Z' }],
  [{ stringValue: 'Știucă 🎣' }],
  [{ bytesValue: '8J+Oow==' }],
  [{ referenceValue: `${documents}/users/ana` }],
  [{ geoPointValue: { latitude: -90, longitude: 180 } }],
  [list({ booleanValue: true }, map({ a: list() }))],
  [nested(20)],
])('takes %j as it is', (value) => {
  expect(parseValue(value)).toEqual(value);
});

// Many of these miss by little: the integer is one above the largest of 64 bits, and the sliced
// emoji leaves the second half of a surrogate pair.
it.each<[object]>([
  [{}],
  [{ nullValue: null, booleanValue: true }],
  [{ secretValue: 1 }],
  [{ nullValue: 0 }],
  [{ booleanValue: 'true' }],
  [{ integerValue: '9223372036854775808' }],
  [{ integerValue: 1.5 }],
  [{ doubleValue: Infinity }],
  [{ doubleValue: '1,5' }],
  [{ timestampValue: '2025-02-30T00:00:00Z' }],
  [{ timestampValue: '0000-01-01T00:00:00Z' }],
  [{ timestampValue: '2025-01-01' }],
  [{ stringValue: '🎣'.slice(1) }],
  [{ bytesValue: '%%%' }],
  [{ referenceValue: 'nonsense' }],
  [{ referenceValue: `${documents}/users` }],
  [{ geoPointValue: { latitude: 9999, longitude: 0 } }],
  [{ geoPointValue: { latitude: '44', longitude: 0 } }],
  [{ arrayValue: { values: {} } }],
  [list(list())],
  [{ mapValue: [] }],
  [map({ '': { nullValue: null } })],
  [map({ __type__: { stringValue: '__vector__' } })],
  [nested(21)],
])('refuses %j', (value) => {
  // Compares the status and not the message, so the wording may change freely.
  expect(() => parseValue(value)).toThrow(expect.objectContaining({ status: 'INVALID_ARGUMENT' }));
});
