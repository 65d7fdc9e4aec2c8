import type { FeatureCollection, GeoJSON } from 'geojson';

/** Each is parsed once: maps draw what is another object anew. */
const outlines = new Map<string, FeatureCollection | undefined>();

/** The shape of a water or county as maps draw it, if the text holds one. */
export function outlineOf(geoJSON: string | undefined): FeatureCollection | undefined {
  if (!geoJSON) return undefined;
  if (!outlines.has(geoJSON)) outlines.set(geoJSON, parse(geoJSON));
  return outlines.get(geoJSON);
}

function parse(geoJSON: string): FeatureCollection | undefined {
  try {
    const outline: GeoJSON | null = JSON.parse(geoJSON);
    return outline?.type === 'FeatureCollection' ? outline : undefined;
  } catch {
    return undefined;
  }
}
