import { Bounds } from './Bounds';
import { Image } from './Image';
import { Location } from './Location';
import { asMap, parseList } from './readers';

/**
 * Reads single fields of documents. A field that is missing or of the wrong kind never makes a
 * record unreadable. The operations can be handed on without their parser.
 */
export class ModelParser {
  readonly parseString = (value: unknown): string | undefined =>
    typeof value === 'string' ? value : undefined;

  /** Gives a reader of one of the kinds; of any other text it makes nothing. */
  readonly parseKind =
    <Kind extends string>(kinds: Readonly<Record<string, Kind>>) =>
    (value: unknown): Kind | undefined =>
      Object.values(kinds).find((kind) => kind === value);

  readonly parseBoolean = (value: unknown): boolean => value === true;

  readonly parseNumber = (value: unknown): number => this.parseUndefinedNumber(value) ?? 0;

  readonly parseUndefinedNumber = (value: unknown): number | undefined =>
    typeof value === 'number' ? value : undefined;

  readonly parseStringArray = (value: unknown): string[] => parseList(value, this.parseString);

  /** Takes time stamps of the database and plain maps of their parts alike. */
  readonly parseDate = (value: unknown): Date | undefined => {
    const seconds = this.parseUndefinedNumber(asMap(value)?.seconds);
    const nanoseconds = this.parseUndefinedNumber(asMap(value)?.nanoseconds);
    if (seconds === undefined || nanoseconds === undefined) return undefined;
    return new Date(seconds * 1000 + nanoseconds / 1_000_000);
  };

  /** Takes geographic points of the database and plain maps of their parts alike. */
  readonly parseLocation = (value: unknown): Location | undefined => {
    const latitude = this.parseUndefinedNumber(asMap(value)?.latitude);
    const longitude = this.parseUndefinedNumber(asMap(value)?.longitude);
    if (latitude === undefined || longitude === undefined) return undefined;
    return new Location(latitude, longitude);
  };

  readonly parseBounds = (value: unknown): Bounds | undefined => {
    const northEast = this.parseLocation(asMap(value)?.northEast);
    const southWest = this.parseLocation(asMap(value)?.southWest);
    return northEast && southWest && new Bounds(northEast, southWest);
  };

  readonly parseImage = (value: unknown): Image | undefined => {
    const map = asMap(value);
    if (!map) return undefined;
    const image = new Image(this.parseString(map.uuid));
    image.createdAt = this.parseDate(map.createdAt);
    image.updatedAt = this.parseDate(map.updatedAt);
    return image;
  };

  readonly parseImages = (value: unknown): Image[] => parseList(value, this.parseImage);
}
