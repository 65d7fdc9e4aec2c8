/*
 * Parses the text of a field path into names, and reads or replaces the value at such a path in
 * nested maps. Replacing copies the maps along the path and shares the rest, so the given fields
 * stay as they were.
 */
import { RequestError } from '../RequestError';
import type { WireFields, WireValue } from './wireValues';

/** The way to a field through nested maps. */
export type FieldPath = string[];

/**
 * One name, quoted or plain, and the dot after it. The dot must have something behind it, so "a."
 * doesn't match.
 */
const SEGMENT = /^(?:`((?:[^`\\]|\\.)+)`|([^.`]+))(?:\.(?=.)|$)/;

/** Reads "a.b" and "`x-y`.z": names in backticks, with a backslash before special characters. */
export function parseFieldPath(text: string): FieldPath {
  const path: FieldPath = [];
  // The second condition lets an empty text enter the loop once, where it fails to match and is
  // refused.
  for (let rest = text; rest !== '' || path.length === 0;) {
    const match = SEGMENT.exec(rest);
    if (!match) throw new RequestError('INVALID_ARGUMENT', `"${text}" is no path of a field`);
    path.push(match[1]?.replace(/\\(.)/g, '$1') ?? match[2] ?? '');
    rest = rest.slice(match[0].length);
  }
  return path;
}

export function fieldAt(fields: WireFields, path: FieldPath): WireValue | undefined {
  let value: WireValue = { mapValue: { fields } };
  for (const name of path) {
    // Stops at a value that is no map. Asking for own properties keeps a name such as "toString"
    // from finding what objects inherit.
    if (!('mapValue' in value) || !Object.hasOwn(value.mapValue.fields, name)) return undefined;
    const next: WireValue | undefined = value.mapValue.fields[name];
    if (next === undefined) return undefined;
    value = next;
  }
  return value;
}

/** A copy of the fields in which one is set or, with undefined, removed. */
export function withField(
  fields: WireFields,
  path: FieldPath,
  value: WireValue | undefined,
): WireFields {
  const [name, ...rest] = path;
  if (name === undefined) return fields;
  const others = Object.entries(fields).filter(([field]) => field !== name);
  if (rest.length === 0) {
    return Object.fromEntries(value === undefined ? others : [...others, [name, value]]);
  }
  const inner = fieldAt(fields, [name]);
  const isMap = inner !== undefined && 'mapValue' in inner;
  // There is nothing to remove below a field that is missing or no map. When setting, such a field
  // is replaced by a map: setting a.b to 2 in {a: 1} gives {a: {b: 2}}.
  if (!isMap && value === undefined) return fields;
  const changed = withField(isMap ? inner.mapValue.fields : {}, rest, value);
  return Object.fromEntries([...others, [name, { mapValue: { fields: changed } }]]);
}
