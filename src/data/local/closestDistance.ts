import CheapRuler from 'cheap-ruler';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';

/** Longitude, then latitude. */
type Position = [number, number];

type Geometry =
  | { type: 'Point'; coordinates: Position }
  | { type: 'MultiPoint' | 'LineString'; coordinates: Position[] }
  | { type: 'MultiLineString' | 'Polygon'; coordinates: Position[][] }
  | { type: 'MultiPolygon'; coordinates: Position[][][] }
  | { type: 'GeometryCollection'; geometries: Geometry[] };

interface Feature {
  type: 'Feature';
  geometry: Geometry;
}

type Outline = Feature | { type: 'FeatureCollection'; features: Feature[] };

/** In kilometres, to the nearest point of the outline; absent where there is none to measure. */
export function determineClosestDistanceFromLocationToGeoJSON(
  location: Location | undefined,
  geoJSON: string | undefined,
): number | undefined {
  if (!location || !geoJSON) return undefined;
  try {
    const outline: Outline = JSON.parse(geoJSON);
    return closestDistance(location, positionsOfOutline(outline));
  } catch (error) {
    console.log(`determineClosestDistanceFromLocationToGeoJSON error: ${error}`);
    return undefined;
  }
}

/** Sorts the list itself. Waters without an outline to measure come first. */
export function sortByClosest<Waters extends FishingWater[]>(
  waters: Waters,
  location: Location | undefined,
): Waters {
  if (!location) return waters;
  const distances = new Map(
    waters.map((water) => [
      water,
      determineClosestDistanceFromLocationToGeoJSON(location, water.geoJSON) ?? 0,
    ]),
  );
  return waters.sort((a, b) => (distances.get(a) ?? 0) - (distances.get(b) ?? 0));
}

function closestDistance(location: Location, positions: Position[]): number | undefined {
  const ruler = new CheapRuler(location.latitude, 'kilometers');
  const here: Position = [location.longitude, location.latitude];
  let closest = Infinity;
  for (const position of positions) {
    const distance = ruler.distance(here, position);
    if (Number.isNaN(distance)) throw new TypeError(`No position: ${JSON.stringify(position)}`);
    if (distance < closest) closest = distance;
  }
  return closest === Infinity ? undefined : closest;
}

function positionsOfOutline(outline: Outline): Position[] {
  switch (outline.type) {
    case 'Feature':
      return positionsOf(outline.geometry);
    case 'FeatureCollection':
      return outline.features.flatMap(({ geometry }) => positionsOf(geometry));
    default:
      return [];
  }
}

function positionsOf(geometry: Geometry): Position[] {
  switch (geometry.type) {
    case 'Point':
      return [geometry.coordinates];
    case 'MultiPoint':
    case 'LineString':
      return geometry.coordinates;
    case 'MultiLineString':
    case 'Polygon':
      return geometry.coordinates.flat();
    case 'MultiPolygon':
      return geometry.coordinates.flat(2);
    case 'GeometryCollection':
      return geometry.geometries.flatMap(positionsOf);
    default:
      return [];
  }
}
