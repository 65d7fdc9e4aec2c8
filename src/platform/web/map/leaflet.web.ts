import type * as Leaflet from 'leaflet';

export type { Leaflet };

let loading: Promise<typeof Leaflet> | null = null;

/** Loaded with the first map, since it can't even be read where there is no page. */
export function loadLeaflet(): Promise<typeof Leaflet> {
  loading ??= Promise.all([import('leaflet'), import('leaflet/dist/leaflet.css')]).then(
    ([leaflet]) => leaflet,
  );
  return loading;
}
