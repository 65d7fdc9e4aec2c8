/*
 * Adds up the size of a document from its path, its field names and its values, and throws when
 * the sum is over the limit. The functions follow the nesting of maps and arrays down to single
 * values.
 */
import { RequestError } from '../RequestError';
import type { WireFields, WireValue } from './wireValues';

/** The cloud's own limit, in bytes as it counts them. */
const MAXIMUM_DOCUMENT = 1_048_576;

export function checkSize(path: string, fields: WireFields): void {
  // For "users/u1" with an age of 5, the path counts 16 + 6 + 3 = 25 and the field 4 + 8 = 12,
  // which with the 32 makes 69. A document of exactly the maximum still passes.
  if (pathSize(path) + fieldsSize(fields) + 32 <= MAXIMUM_DOCUMENT) return;
  throw new RequestError('INVALID_ARGUMENT', `${path} has more than ${MAXIMUM_DOCUMENT} bytes`);
}

function pathSize(path: string): number {
  return path.split('/').reduce((size, part) => size + textSize(part), 16);
}

function fieldsSize(fields: WireFields): number {
  return Object.entries(fields).reduce(
    (size, [name, value]) => size + textSize(name) + valueSize(value),
    0,
  );
}

function valueSize(value: WireValue): number {
  if ('nullValue' in value || 'booleanValue' in value) return 1;
  if ('stringValue' in value) return textSize(value.stringValue);
  // Counts the decoded bytes, not the longer base64 text.
  if ('bytesValue' in value) return Buffer.byteLength(value.bytesValue, 'base64');
  if ('referenceValue' in value) return pathSize(value.referenceValue);
  if ('geoPointValue' in value) return 16;
  if ('mapValue' in value) return fieldsSize(value.mapValue.fields);
  if ('arrayValue' in value) {
    return value.arrayValue.values.reduce((size, item) => size + valueSize(item), 0);
  }
  // What remains are numbers and timestamps.
  return 8;
}

/**
 * Counts UTF-8 bytes, not characters, and one more for each text: "é" gives 3.
 */
function textSize(text: string): number {
  return Buffer.byteLength(text) + 1;
}
