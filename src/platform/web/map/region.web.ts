import type { MapRegion } from '../../views/MapView.types';
import type { Leaflet } from './leaflet';

/** The whole country, for maps that are given no region. */
export const DEFAULT_REGION: MapRegion = {
  latitude: 45.94,
  longitude: 24.95,
  latitudeDelta: 4.76,
  longitudeDelta: 10.04,
};

export function boundsOf(region: MapRegion): Leaflet.LatLngBoundsLiteral {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  return [
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  ];
}

export function regionOf(bounds: Leaflet.LatLngBounds): MapRegion {
  const [south, west, north, east] = [
    bounds.getSouth(),
    bounds.getWest(),
    bounds.getNorth(),
    bounds.getEast(),
  ];
  return {
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    latitudeDelta: north - south,
    longitudeDelta: east - west,
  };
}
