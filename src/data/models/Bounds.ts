import type { Location } from './Location';
import { Region } from './Region';

/** A rectangle of the map. */
export class Bounds {
  constructor(
    public northEast: Location,
    public southWest: Location,
  ) {}

  /** The region of a map view that shows the rectangle. */
  static region({ northEast, southWest }: Bounds): Region {
    return new Region(
      (northEast.latitude + southWest.latitude) / 2,
      (northEast.longitude + southWest.longitude) / 2,
      Math.abs(southWest.latitude - northEast.latitude),
      Math.abs(southWest.longitude - northEast.longitude),
    );
  }
}
