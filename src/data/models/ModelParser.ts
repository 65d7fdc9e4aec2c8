import { Bounds } from './Bounds';
import { Image } from './Image';
import { isOnEarth, Location } from './Location';

// How documents are read. What is missing or of the wrong kind never makes a record unreadable.

export function parseString(value: unknown): string | undefined {
  return typeof value === 'string' ? value : undefined;
}

/** Gives a parser of one of the kinds; of any other text it makes nothing. */
export function parseKind<Kind extends string>(kinds: Readonly<Record<string, Kind>>) {
  return (value: unknown): Kind | undefined => Object.values(kinds).find((kind) => kind === value);
}

export function parseBoolean(value: unknown): boolean {
  return value === true;
}

export function parseNumberOrZero(value: unknown): number {
  return parseNumber(value) ?? 0;
}

export function parseNumber(value: unknown): number | undefined {
  return typeof value === 'number' ? value : undefined;
}

/** Takes time stamps of the database and plain maps of their parts alike. */
export function parseDate(value: unknown): Date | undefined {
  const seconds = parseNumber(asMap(value)?.seconds);
  const nanoseconds = parseNumber(asMap(value)?.nanoseconds);
  if (seconds === undefined || nanoseconds === undefined) return undefined;
  return new Date(seconds * 1000 + nanoseconds / 1_000_000);
}

/** Takes geographic points of the database and plain maps of their parts alike. */
export function parseLocation(value: unknown): Location | undefined {
  const latitude = parseNumber(asMap(value)?.latitude);
  const longitude = parseNumber(asMap(value)?.longitude);
  if (latitude === undefined || longitude === undefined) return undefined;
  return isOnEarth({ latitude, longitude }) ? new Location(latitude, longitude) : undefined;
}

export function parseBounds(value: unknown): Bounds | undefined {
  const northEast = parseLocation(asMap(value)?.northEast);
  const southWest = parseLocation(asMap(value)?.southWest);
  return northEast && southWest && new Bounds(northEast, southWest);
}

export function parseImage(value: unknown): Image | undefined {
  const map = asMap(value);
  if (!map) return undefined;
  const image = new Image(parseString(map.uuid));
  image.createdAt = parseDate(map.createdAt);
  image.updatedAt = parseDate(map.updatedAt);
  return image;
}

/** Elements that cannot be read are left out. */
export function parseList<Item>(
  value: unknown,
  parse: (element: unknown) => Item | undefined,
): Item[] {
  if (!Array.isArray(value)) return [];
  return value.map((element: unknown) => parse(element)).filter((item) => item !== undefined);
}

export function parseStringArray(value: unknown): string[] {
  return parseList(value, parseString);
}

export function parseImages(value: unknown): Image[] {
  return parseList(value, parseImage);
}

/**
 * How each field of a record is read from the document field of the same name. A forgotten one would
 * be lost at the next edit of the document.
 */
export type FieldParsers<Model> = { [Field in keyof Model]-?: (value: unknown) => Model[Field] };

/** Gives a parser that makes a record from a document's fields, and none where there are none. */
export function recordParser<Model extends object>(
  ModelClass: new () => Model,
  parsers: FieldParsers<Model>,
): (value: unknown) => Model | undefined {
  return partParser(ModelClass, parsers);
}

/** The same where documents hold only some of the record's fields. */
export function partParser<Model extends object>(
  ModelClass: new () => Model,
  parsers: Partial<FieldParsers<Model>>,
): (value: unknown) => Model | undefined {
  return (value) => {
    const map = asMap(value);
    if (!map) return undefined;
    const record = new ModelClass();
    for (const field in parsers) {
      const parse = parsers[field];
      if (parse) record[field] = parse(map[field]);
    }
    return record;
  };
}

export function asMap(value: unknown): Record<string, unknown> | undefined {
  return isMap(value) ? value : undefined;
}

function isMap(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
