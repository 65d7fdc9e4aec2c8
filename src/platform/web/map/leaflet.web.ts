import type * as Leaflet from 'leaflet';

export type { Leaflet };

/** Loaded with the first map, since it can't even be read where there is no page. */
export function loadLeaflet(): Promise<typeof Leaflet> {
  return import('./styledLeaflet');
}
