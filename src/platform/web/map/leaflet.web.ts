import type * as Leaflet from 'leaflet';

export type { Leaflet };

/** Loaded with the first map, since it can't even be read where there is no page. */
export async function loadLeaflet(): Promise<typeof Leaflet> {
  const [leaflet] = await Promise.all([import('leaflet'), import('leaflet/dist/leaflet.css')]);
  return leaflet;
}
