/*
 * Converts fields between wire values, which carry their kind as a key, and plain JavaScript
 * values. Each direction has a function for a whole map and one for a single value, and the two
 * call each other for nested data. Plain values carry less, so wireValue has to infer the kind
 * from the value itself.
 */
import { isOnEarth } from '@/data/models/Location';
import type { Fields, Position, Value } from './records';
import type { WireFields, WireValue } from './wireValues';

export function plainFields(fields: WireFields): Fields {
  return Object.fromEntries(
    Object.entries(fields).map(([field, value]) => [field, plainValue(value)]),
  );
}

function plainValue(value: WireValue): Value {
  if ('nullValue' in value) return null;
  if ('booleanValue' in value) return value.booleanValue;
  if ('integerValue' in value) return Number(value.integerValue);
  if ('doubleValue' in value) return Number(value.doubleValue);
  // A Date holds milliseconds, so finer digits of the timestamp are dropped.
  if ('timestampValue' in value) return new Date(value.timestampValue);
  if ('stringValue' in value) return value.stringValue;
  // Bytes stay base64 text and references stay paths. Both are plain strings from here on, which
  // wireValue would write as stringValue.
  if ('bytesValue' in value) return value.bytesValue;
  if ('referenceValue' in value) return value.referenceValue;
  if ('geoPointValue' in value) return { ...value.geoPointValue };
  if ('arrayValue' in value) return value.arrayValue.values.map(plainValue);
  return plainFields(value.mapValue.fields);
}

export function wireFields(fields: Fields): WireFields {
  return Object.fromEntries(
    Object.entries(fields).map(([field, value]) => [field, wireValue(value)]),
  );
}

export function wireValue(value: Value): WireValue {
  // Comes before the switch because typeof null is "object".
  if (value === null) return { nullValue: null };
  switch (typeof value) {
    case 'boolean':
      return { booleanValue: value };
    case 'string':
      return { stringValue: value };
    case 'number':
      return wireNumber(value);
    case 'object':
      // Dates, arrays and positions are objects too, so they must be picked out before the general
      // case treats them as maps.
      if (value instanceof Date) return { timestampValue: timestampOf(value) };
      if (Array.isArray(value)) return { arrayValue: { values: value.map(wireValue) } };
      if (isPosition(value)) return { geoPointValue: { ...value } };
      return { mapValue: { fields: wireFields(value) } };
    default:
      // Undefined ends here as well, also when nested in a map or an array.
      throw new TypeError(`A ${typeof value} can't be stored`);
  }
}

function wireNumber(value: number): WireValue {
  // Must come first: -0 passes as a safe integer, and String(-0) is "0", which would lose the
  // sign.
  if (Object.is(value, -0)) return { doubleValue: '-0' };
  if (Number.isSafeInteger(value)) return { integerValue: String(value) };
  // NaN and the infinities have no form in JSON, so they are written as text; 1.5 stays a number.
  return { doubleValue: Number.isFinite(value) ? value : String(value) };
}

/** A map of just these two numbers is a position: the app stores no other such map. */
function isPosition(value: Position | { [field: string]: Value }): value is Position {
  const { latitude, longitude } = value;
  return (
    typeof latitude === 'number' &&
    typeof longitude === 'number' &&
    Object.keys(value).length === 2 &&
    isOnEarth({ latitude, longitude })
  );
}

function timestampOf(date: Date): string {
  // Pads milliseconds to nanoseconds: "05.678Z" becomes "05.678000000Z". The equal length lets
  // compareValues compare timestamps as text.
  return `${date.toISOString().slice(0, -1)}000000Z`;
}
