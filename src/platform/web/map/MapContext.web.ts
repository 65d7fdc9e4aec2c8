import { createContext, useContext } from 'react';
import type { Leaflet } from './leaflet';

export interface MapParts {
  leaflet: typeof Leaflet;
  map: Leaflet.Map;
}

/** The lowest layer: other maps have their tiles there. */
export const GROUND_PANE = 'tilePane';

export const MapContext = createContext<MapParts | null>(null);

/** The map that the calling component stands on. */
export function useMap(): MapParts {
  const parts = useContext(MapContext);
  if (!parts) throw new Error('Markers and shapes belong on a map.');
  return parts;
}
