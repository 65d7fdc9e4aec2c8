/*
 * Checks field values that arrive as unknown JSON and gives them back in one settled form.
 * `parseFields` and `parseValue` call each other for maps, and `parseValue` calls itself for
 * lists, passing on the depth. Whatever doesn't fit ends in an INVALID_ARGUMENT error. The result
 * is built anew from the checked parts, so nothing unexpected in the input is carried along.
 */
import { isOnEarth } from '@/data/models/Location';
import { checkDocumentPath } from '../../database/documentPaths';
import type { WireFields, WireValue } from '../../database/wireValues';
import { RequestError } from '../../RequestError';
import { pathOf } from './names';

// Refuses what the cloud refuses. Phones rely on it: the SDK throws when it reads a value that is
// none, and so one document would spoil every list that it stands in.

/** Of maps and lists within each other. */
const MAXIMUM_DEPTH = 20;
/** Without the year 0, which the cloud doesn't know. */
const TIMESTAMP = /^((?!0000)\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d)(?:\.(\d{1,9}))?Z$/;
/**
 * JSON has no numbers for these and loses the sign of a negative zero, so they travel as texts.
 */
const SPECIAL_NUMBERS = ['NaN', 'Infinity', '-Infinity', '-0'];
/**
 * With the `u` flag a complete pair counts as one character, so this finds just halves that stand
 * alone.
 */
const HALF_A_CHARACTER = /\p{Surrogate}/u;
/**
 * The `s` flag lets the dot match line breaks too, so a name can't escape the check by containing
 * one.
 */
const RESERVED_NAME = /^__.*__$/s;

/** Also fills in what senders may leave out. */
export function parseFields(json: unknown, depth = 0): WireFields {
  // A missing map is an empty one. Null is not missing and is refused by `objectOf`.
  if (json === undefined) return {};
  return Object.fromEntries(
    Object.entries(objectOf(json)).map(([name, value]) => [
      checkName(name),
      parseValue(value, depth),
    ]),
  );
}

/** `depth`: in how many maps and lists the value stands. */
export function parseValue(json: unknown, depth = 0): WireValue {
  // Checked before looking inside, so the recursion ends here however deep the input goes. Depth
  // 20 still passes, 21 doesn't.
  if (depth > MAXIMUM_DEPTH) throw invalid(`Values are nested deeper than ${MAXIMUM_DEPTH} levels`);
  const entries = Object.entries(objectOf(json));
  const [kind, content] = entries[0] ?? [];
  if (entries.length !== 1) throw invalid(`A value has one kind, not ${entries.length}`);
  switch (kind) {
    case 'nullValue':
      // Both spellings give the same result, so the rest of the backend knows a single null.
      if (content === null || content === 'NULL_VALUE') return { nullValue: null };
      // Leaving the switch means refusal: each kind that doesn't return falls through to the error
      // at the end.
      break;
    case 'booleanValue':
      if (typeof content === 'boolean') return { booleanValue: content };
      break;
    case 'integerValue': {
      // Takes numbers as well as texts. 1.5 fails the pattern because of its point, and the limit
      // of 19 digits keeps `BigInt` from huge inputs.
      const integer = /^-?\d{1,19}$/.test(String(content)) ? BigInt(String(content)) : null;
      // Nineteen digits can still be too many for 64 bits: 9223372036854775808 wraps round to the
      // negative end, differs from itself and is refused.
      if (integer === null || integer !== BigInt.asIntN(64, integer)) break;
      // Written anew from the number, so "007" becomes "7" and "-0" becomes "0".
      return { integerValue: String(integer) };
    }
    case 'doubleValue':
      if (typeof content === 'number' && Number.isFinite(content)) return { doubleValue: content };
      if (typeof content === 'string' && SPECIAL_NUMBERS.includes(content)) {
        return { doubleValue: content };
      }
      break;
    case 'timestampValue':
      return { timestampValue: parseTimestamp(content) };
    case 'stringValue':
      if (typeof content !== 'string' || HALF_A_CHARACTER.test(content)) break;
      return { stringValue: content };
    case 'bytesValue':
      if (typeof content !== 'string' || !isBase64(content)) break;
      return { bytesValue: content };
    case 'referenceValue':
      if (typeof content !== 'string') break;
      // Called for its errors alone: a reference must lead to a document in this database, not to
      // a collection. The full name is what is kept.
      checkDocumentPath(pathOf(content));
      return { referenceValue: content };
    case 'geoPointValue': {
      // A coordinate that was left out counts as 0.
      const { latitude = 0, longitude = 0 } = objectOf(content);
      if (typeof latitude !== 'number' || typeof longitude !== 'number') break;
      if (!isOnEarth({ latitude, longitude })) break;
      return { geoPointValue: { latitude, longitude } };
    }
    case 'arrayValue': {
      const { values = [] } = objectOf(content);
      if (!Array.isArray(values)) break;
      const items = values.map((value) => parseValue(value, depth + 1));
      // Looks at direct items only. A list in a map in a list passes, as the map stands between
      // them.
      if (items.some((item) => 'arrayValue' in item)) throw invalid('A list holds no other lists');
      return { arrayValue: { values: items } };
    }
    case 'mapValue':
      // The map adds one level for its values, just as a list does for its items.
      return { mapValue: { fields: parseFields(objectOf(content).fields, depth + 1) } };
  }
  // Also reached by kinds that the switch doesn't know. The content is cut to 50 characters, so a
  // large value doesn't fill the message.
  throw invalid(`${JSON.stringify(content)?.slice(0, 50)} is no ${kind}`);
}

export function checkName(name: string): string {
  if (name !== '' && !RESERVED_NAME.test(name) && !HALF_A_CHARACTER.test(name)) return name;
  throw invalid(`No field may be named "${name}"`);
}

/** With nine digits after the point, so that later times are greater as texts, too. */
function parseTimestamp(json: unknown): string {
  // Without a match `seconds` stays undefined, which the next line refuses. A time without a
  // fraction gets an empty one.
  const [, seconds, fraction = ''] = TIMESTAMP.exec(String(json)) ?? [];
  // A fraction of "5" is half a second and becomes "500000000": the zeros go at the end, as at the
  // front they would change the value.
  if (seconds && isMoment(seconds)) return `${seconds}.${fraction.padEnd(9, '0')}Z`;
  throw invalid(`${JSON.stringify(json)} is no timestamp`);
}

/** There is no 30 February. */
function isMoment(text: string): boolean {
  const time = Date.parse(`${text}Z`);
  // A day that doesn't exist gives no time or rolls over, as 30 February into March. The text made
  // from the result then no longer begins with the given one.
  return !Number.isNaN(time) && new Date(time).toISOString().startsWith(text);
}

function isBase64(text: string): boolean {
  // `Buffer` skips characters that it doesn't know instead of failing, so the text is encoded
  // again and compared. This also refuses missing padding and the URL-friendly alphabet.
  return Buffer.from(text, 'base64').toString('base64') === text;
}

function objectOf(json: unknown): { [key: string]: unknown } {
  // Lists and null are objects to `typeof`, too, and have to be ruled out by name.
  if (typeof json === 'object' && json !== null && !Array.isArray(json)) return { ...json };
  throw invalid(`Expected a map, not ${JSON.stringify(json)?.slice(0, 50)}`);
}

/**
 * Makes the error without throwing it. The callers write `throw` themselves, which shows the
 * compiler that the code ends there.
 */
function invalid(message: string): RequestError {
  return new RequestError('INVALID_ARGUMENT', message);
}
