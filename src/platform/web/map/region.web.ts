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

export function regionOf(map: Leaflet.Map): MapRegion {
  // Not the middle of the latitudes, which lies lower on the screen.
  const { lat, lng } = map.getCenter();
  const bounds = map.getBounds();
  return {
    latitude: lat,
    longitude: lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}
