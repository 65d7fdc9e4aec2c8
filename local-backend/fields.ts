import type { Fields, Value } from './database/records';

// Reading documents: what is missing or of another kind than asked for reads as null or as nothing.

export function isMap(value: unknown): value is Fields {
  return (
    typeof value === 'object' && value !== null && !Array.isArray(value) && !(value instanceof Date)
  );
}

/** The value at a path such as "user.uuid". */
export function valueAt(fields: Fields | null, path: string): Value {
  let value: Value = fields;
  for (const name of path.split('.')) {
    if (!isMap(value) || !Object.hasOwn(value, name)) return null;
    value = value[name] ?? null;
  }
  return value;
}

export function textAt(fields: Fields | null, path: string): string | null {
  const value = valueAt(fields, path);
  return typeof value === 'string' ? value : null;
}

/** An id that may become a part of a path: the app could have sent anything, of any length. */
export function idAt(fields: Fields | null, path: string): string | null {
  const id = textAt(fields, path);
  return id && /^[\w-]{1,1500}$/.test(id) ? id : null;
}

export function numberAt(fields: Fields | null, path: string): number {
  const value = valueAt(fields, path);
  return typeof value === 'number' ? value : 0;
}

export function dateAt(fields: Fields | null, path: string): Date | null {
  const value = valueAt(fields, path);
  return value instanceof Date ? value : null;
}

export function mapAt(fields: Fields | null, path: string): Fields | null {
  const value = valueAt(fields, path);
  return isMap(value) ? value : null;
}

export function mapsAt(fields: Fields | null, path: string): Fields[] {
  const value = valueAt(fields, path);
  return Array.isArray(value) ? value.filter(isMap) : [];
}

export function textsAt(fields: Fields | null, path: string): string[] {
  const value = valueAt(fields, path);
  return Array.isArray(value) ? value.filter((item) => typeof item === 'string') : [];
}

export function pick(fields: Fields, names: readonly string[]): Fields {
  return Object.fromEntries(names.map((name) => [name, fields[name] ?? null]));
}
