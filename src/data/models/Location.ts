import type { Bounds } from './Bounds';

const EARTH_RADIUS_IN_KILOMETERS = 6371;

/** In degrees, north and east positive. */
export class Location {
  constructor(
    public latitude: number,
    public longitude: number,
  ) {}

  /** The box that holds everything within the radius, in kilometres. */
  toBoundingBox(radius: number): Bounds {
    const angle = radius / EARTH_RADIUS_IN_KILOMETERS;
    const latitudeOffset = toDegrees(angle);
    const longitudeOffset = toDegrees(Math.asin(angle) / Math.cos(toRadians(this.latitude)));
    return {
      northEast: new Location(this.latitude + latitudeOffset, this.longitude + longitudeOffset),
      southWest: new Location(this.latitude - latitudeOffset, this.longitude - longitudeOffset),
    };
  }
}

const toDegrees = (radians: number) => (radians * 180) / Math.PI;
const toRadians = (degrees: number) => (degrees * Math.PI) / 180;
