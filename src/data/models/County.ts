import type { Bounds } from './Bounds';
import type { Location } from './Location';

export class County {
  uuid?: string;
  name?: string;
  abbreviation?: string;
  bounds?: Bounds;
  center?: Location;
  fishingWatersCount = 0;
  privateFishingWatersCount = 0;
  /** The outline; only counties from the shipped map data have it. */
  geoJSON?: string;
}
