import type { Bounds } from './Bounds';

const EARTH_RADIUS_IN_KILOMETERS = 6371;

/** In degrees, north and east positive. */
export class Location {
  constructor(
    public latitude: number,
    public longitude: number,
  ) {}

  /** How much shorter a degree of longitude is here than one of latitude. */
  get longitudeScale(): number {
    return Math.cos(toRadians(this.latitude));
  }

  /** The box that holds everything within the radius, in kilometres. */
  toBoundingBox(radius: number): Bounds {
    const angle = radius / EARTH_RADIUS_IN_KILOMETERS;
    const latitudeOffset = toDegrees(angle);
    const longitudeOffset = toDegrees(Math.asin(angle) / this.longitudeScale);
    return {
      northEast: new Location(this.latitude + latitudeOffset, this.longitude + longitudeOffset),
      southWest: new Location(this.latitude - latitudeOffset, this.longitude - longitudeOffset),
    };
  }
}

/** Maps fail at any other position. */
export function isOnEarth(position: { latitude: number; longitude: number }): boolean {
  return Math.abs(position.latitude) <= 90 && Math.abs(position.longitude) <= 180;
}

const toDegrees = (radians: number) => (radians * 180) / Math.PI;
const toRadians = (degrees: number) => (degrees * Math.PI) / 180;
