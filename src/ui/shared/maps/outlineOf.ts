import type { FeatureCollection, GeoJSON } from 'geojson';

/** The shape of a water or county as maps draw it, if the text holds one. */
export function outlineOf(geoJSON: string | undefined): FeatureCollection | undefined {
  if (!geoJSON) return undefined;
  try {
    const outline: GeoJSON | null = JSON.parse(geoJSON);
    return outline?.type === 'FeatureCollection' ? outline : undefined;
  } catch {
    return undefined;
  }
}
