/*
 * Puts any two wire values in a total order, on which sorting, filters and equality all rest.
 * Values of one kind go to the comparison for that kind, and what is left is decided by rankOf.
 * Lists, maps and paths share compareLists, and arrays and maps come back to compareValues for
 * their contents, to any depth. Negative means that the first comes first, zero that they are
 * equal.
 */
import type { WireFields, WireValue } from './wireValues';

/** The database's order of values: first by kind, then within the kind. */
export function compareValues(a: WireValue, b: WireValue): number {
  if ('stringValue' in a && 'stringValue' in b) return compareTexts(a.stringValue, b.stringValue);
  if ('timestampValue' in a && 'timestampValue' in b) {
    // Compared as text, which is the order of time as long as both are written with the same
    // number of digits, as timestampOf in plainValues does.
    return compare(a.timestampValue, b.timestampValue);
  }
  if ('booleanValue' in a && 'booleanValue' in b) {
    return Number(a.booleanValue) - Number(b.booleanValue);
  }
  if ('bytesValue' in a && 'bytesValue' in b) {
    // Decoded first, because the base64 alphabet isn't in the order of the bytes: "+" stands for
    // 62 but sorts before "A", which stands for 0.
    return Buffer.compare(Buffer.from(a.bytesValue, 'base64'), Buffer.from(b.bytesValue, 'base64'));
  }
  if ('referenceValue' in a && 'referenceValue' in b) {
    return comparePaths(a.referenceValue, b.referenceValue);
  }
  if ('geoPointValue' in a && 'geoPointValue' in b) {
    const { latitude, longitude } = a.geoPointValue;
    return (
      compare(latitude, b.geoPointValue.latitude) || compare(longitude, b.geoPointValue.longitude)
    );
  }
  if ('arrayValue' in a && 'arrayValue' in b) {
    return compareLists(a.arrayValue.values, b.arrayValue.values, compareValues);
  }
  if ('mapValue' in a && 'mapValue' in b) return compareMaps(a.mapValue.fields, b.mapValue.fields);
  // Integers and doubles are one kind, so the two may be mixed here: 1 sorts before 1.5, and 2
  // equals 2.0.
  if (rankOf(a) === NUMBER_RANK && rankOf(b) === NUMBER_RANK) {
    return compareNumbers(numberOf(a), numberOf(b));
  }
  // Reached by values of different kinds and by two nulls, whose ranks give 0.
  return rankOf(a) - rankOf(b);
}

/**
 * Equality is that of the order, not of the form: an integer 1 equals a double 1, and NaN equals
 * NaN.
 */
export function equalValues(a: WireValue, b: WireValue): boolean {
  return compareValues(a, b) === 0;
}

/** Conditions such as "less than" hold only between values of one kind. */
export function haveSameKind(a: WireValue, b: WireValue): boolean {
  return rankOf(a) === rankOf(b);
}

function numberOf(value: WireValue): number {
  if ('integerValue' in value) return Number(value.integerValue);
  if ('doubleValue' in value) return Number(value.doubleValue);
  return NaN;
}

const NUMBER_RANK = 2;

function rankOf(value: WireValue): number {
  if ('nullValue' in value) return 0;
  if ('booleanValue' in value) return 1;
  if ('integerValue' in value || 'doubleValue' in value) return NUMBER_RANK;
  if ('timestampValue' in value) return 3;
  if ('stringValue' in value) return 4;
  if ('bytesValue' in value) return 5;
  if ('referenceValue' in value) return 6;
  if ('geoPointValue' in value) return 7;
  if ('arrayValue' in value) return 8;
  return 9;
}

function compare<T extends string | number>(a: T, b: T): number {
  return a < b ? -1 : a > b ? 1 : 0;
}

function compareNumbers(a: number, b: number): number {
  // NaN comes before every other number: for NaN and 5 this is 0 - 1 = -1. Plain comparisons with
  // NaN are all false and would make it equal to everything, which breaks sorting.
  if (Number.isNaN(a) || Number.isNaN(b)) return Number(Number.isNaN(b)) - Number(Number.isNaN(a));
  return compare(a, b);
}

/** In the order of code points, which for pairs of surrogates isn't JavaScript's own. */
function compareTexts(a: string, b: string): number {
  const length = Math.min(a.length, b.length);
  for (let i = 0; i < length; i++) {
    const x = a.charCodeAt(i);
    const y = b.charCodeAt(i);
    if (x === y) continue;
    // A surrogate belongs to a code point above 0xFFFF, so it goes after any other unit. U+1F600
    // starts with the unit 0xD83D, which is less than 0xFF01, yet it must follow U+FF01.
    if (isSurrogate(x) !== isSurrogate(y)) return isSurrogate(x) ? 1 : -1;
    return x - y;
  }
  return a.length - b.length;
}

function isSurrogate(unit: number): boolean {
  return unit >= 0xd800 && unit <= 0xdfff;
}

/**
 * Compared part by part: "users/u1/x" comes before "users/u1-a", although "-" is less than "/" as
 * a character.
 */
function comparePaths(a: string, b: string): number {
  return compareLists(a.split('/'), b.split('/'), compareTexts);
}

function compareMaps(a: WireFields, b: WireFields): number {
  // Sorting by name makes the comparison independent of the order in which the fields were set.
  const sorted = (fields: WireFields) =>
    Object.entries(fields).sort(([x], [y]) => compareTexts(x, y));
  return compareLists(
    sorted(a),
    sorted(b),
    ([x, xValue], [y, yValue]) => compareTexts(x, y) || compareValues(xValue, yValue),
  );
}

function compareLists<T>(a: T[], b: T[], compareItems: (x: T, y: T) => number): number {
  for (const [i, x] of a.entries()) {
    const y = b[i];
    // The second list has ended first, so the first one is longer and comes after it.
    if (y === undefined) return 1;
    const difference = compareItems(x, y);
    if (difference !== 0) return difference;
  }
  // All items of the first list were equal to their partners: [1] against [1, 2] gives -1.
  return a.length - b.length;
}
