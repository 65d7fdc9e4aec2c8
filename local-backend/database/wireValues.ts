import { RequestError } from '../RequestError';

/** A field's value in the cloud's own form: what the app sends, what is stored and sent back. */
export type WireValue =
  | { nullValue: null }
  | { booleanValue: boolean }
  | { integerValue: string }
  | { doubleValue: number | string }
  | { timestampValue: string }
  | { stringValue: string }
  | { bytesValue: string }
  | { referenceValue: string }
  | { geoPointValue: { latitude: number; longitude: number } }
  | { arrayValue: { values: WireValue[] } }
  | { mapValue: { fields: WireFields } };

export type WireFields = { [field: string]: WireValue };

const MAXIMUM_DEPTH = 20;
const TIMESTAMP = /^(\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d)(?:\.(\d{1,9}))?Z$/;
const SPECIAL_NUMBERS = ['NaN', 'Infinity', '-Infinity', '-0'];

/** Checks what came from outside, and fills in what senders may leave out. */
export function parseFields(json: unknown, depth = 0): WireFields {
  if (json === undefined) return {};
  if (depth > MAXIMUM_DEPTH) throw invalid(`Values are nested deeper than ${MAXIMUM_DEPTH} levels`);
  return Object.fromEntries(
    Object.entries(objectOf(json)).map(([field, value]) => [field, parseValue(value, depth)]),
  );
}

export function parseValue(json: unknown, depth = 0): WireValue {
  const entries = Object.entries(objectOf(json));
  const [kind, content] = entries[0] ?? [];
  if (entries.length !== 1) throw invalid(`A value has one kind, not ${entries.length}`);
  switch (kind) {
    case 'nullValue':
      return { nullValue: null };
    case 'booleanValue':
      if (typeof content === 'boolean') return { booleanValue: content };
      break;
    case 'integerValue':
      if (/^-?\d{1,19}$/.test(String(content))) return { integerValue: String(content) };
      break;
    case 'doubleValue':
      if (typeof content === 'number') return { doubleValue: content };
      if (typeof content === 'string' && SPECIAL_NUMBERS.includes(content)) {
        return { doubleValue: content };
      }
      break;
    case 'timestampValue':
      return { timestampValue: parseTimestamp(content) };
    case 'stringValue':
      if (typeof content === 'string') return { stringValue: content };
      break;
    case 'bytesValue':
      if (typeof content === 'string') return { bytesValue: content };
      break;
    case 'referenceValue':
      if (typeof content === 'string') return { referenceValue: content };
      break;
    case 'geoPointValue': {
      const { latitude = 0, longitude = 0 } = objectOf(content);
      if (typeof latitude !== 'number' || typeof longitude !== 'number') break;
      return { geoPointValue: { latitude, longitude } };
    }
    case 'arrayValue': {
      const { values = [] } = objectOf(content);
      if (!Array.isArray(values)) break;
      if (depth > MAXIMUM_DEPTH) {
        throw invalid(`Values are nested deeper than ${MAXIMUM_DEPTH} levels`);
      }
      return { arrayValue: { values: values.map((value) => parseValue(value, depth + 1)) } };
    }
    case 'mapValue':
      return { mapValue: { fields: parseFields(objectOf(content).fields, depth + 1) } };
  }
  throw invalid(`${JSON.stringify(content)?.slice(0, 50)} is no ${kind}`);
}

/** With nine digits after the point, so that later times are greater as texts, too. */
function parseTimestamp(json: unknown): string {
  const parts = typeof json === 'string' ? TIMESTAMP.exec(json) : null;
  if (!parts) throw invalid(`${JSON.stringify(json)} is no timestamp`);
  return `${parts[1]}.${(parts[2] ?? '').padEnd(9, '0')}Z`;
}

function objectOf(json: unknown): { [key: string]: unknown } {
  if (typeof json === 'object' && json !== null && !Array.isArray(json)) return { ...json };
  throw invalid(`Expected a map, not ${JSON.stringify(json)?.slice(0, 50)}`);
}

function invalid(message: string): RequestError {
  return new RequestError('INVALID_ARGUMENT', message);
}
