import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { Bounds } from './Bounds';
import { Location } from './Location';

const { defaultLatitudeDelta, defaultLongitudeDelta } = ApplicationLimits.Map;

/** What a map view shows: its centre and the spans, in degrees. */
export class Region {
  constructor(
    public latitude: number,
    public longitude: number,
    public latitudeDelta: number,
    public longitudeDelta: number,
  ) {}

  /** Where maps stand when one place is all that they show. */
  static around({ latitude, longitude }: Location): Region {
    return new Region(latitude, longitude, defaultLatitudeDelta, defaultLongitudeDelta);
  }

  /** The same centre, with more around it. */
  static widened({ latitude, longitude, latitudeDelta, longitudeDelta }: Region, factor: number) {
    return new Region(latitude, longitude, latitudeDelta * factor, longitudeDelta * factor);
  }

  static bounds({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): Bounds {
    const southWest = new Location(latitude - latitudeDelta / 2, longitude - longitudeDelta / 2);
    const northEast = new Location(
      southWest.latitude + latitudeDelta,
      southWest.longitude + longitudeDelta,
    );
    return { northEast, southWest };
  }
}
