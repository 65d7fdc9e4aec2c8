import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { Location } from './Location';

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
}
