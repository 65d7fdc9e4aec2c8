import type { MapRegion } from './MapView.types';

export function isSameRegion(one: MapRegion | null, other: MapRegion | null): boolean {
  return (
    one === other ||
    (one !== null &&
      other !== null &&
      one.latitude === other.latitude &&
      one.longitude === other.longitude &&
      one.latitudeDelta === other.latitudeDelta &&
      one.longitudeDelta === other.longitudeDelta)
  );
}
