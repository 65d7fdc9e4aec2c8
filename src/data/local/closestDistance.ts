import CheapRuler from 'cheap-ruler';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';
import { contains, type Polygon, type Position } from './polygons';

type Geometry =
  | { type: 'Point'; coordinates: Position }
  | { type: 'MultiPoint' | 'LineString'; coordinates: Position[] }
  | { type: 'MultiLineString'; coordinates: Position[][] }
  | { type: 'Polygon'; coordinates: Polygon }
  | { type: 'MultiPolygon'; coordinates: Polygon[] }
  | { type: 'GeometryCollection'; geometries: Geometry[] };

interface Feature {
  type: 'Feature';
  geometry: Geometry;
}

type Outline = Feature | { type: 'FeatureCollection'; features: Feature[] };

/** In kilometres, to the nearest point of the outline; 0 inside it, absent without an outline. */
export function determineClosestDistanceFromLocationToGeoJSON(
  location: Location | undefined,
  geoJSON: string | undefined,
): number | undefined {
  if (!location || !geoJSON) return undefined;
  try {
    const outline: Outline = JSON.parse(geoJSON);
    const geometries = geometriesOf(outline);
    const here: Position = [location.longitude, location.latitude];
    if (geometries.some((geometry) => surrounds(geometry, here))) return 0;
    return closestDistance(here, geometries.flatMap(positionsOf));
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

function closestDistance(here: Position, positions: Position[]): number | undefined {
  const ruler = new CheapRuler(here[1], 'kilometers');
  let closest = Infinity;
  for (const position of positions) {
    const distance = ruler.distance(here, position);
    if (Number.isNaN(distance)) throw new TypeError(`No position: ${JSON.stringify(position)}`);
    if (distance < closest) closest = distance;
  }
  return closest === Infinity ? undefined : closest;
}

function geometriesOf(outline: Outline): Geometry[] {
  switch (outline.type) {
    case 'Feature':
      return [outline.geometry];
    case 'FeatureCollection':
      return outline.features.map(({ geometry }) => geometry);
    default:
      return [];
  }
}

function surrounds(geometry: Geometry, here: Position): boolean {
  switch (geometry.type) {
    case 'Polygon':
      return contains(geometry.coordinates, here);
    case 'MultiPolygon':
      return geometry.coordinates.some((polygon) => contains(polygon, here));
    case 'GeometryCollection':
      return geometry.geometries.some((one) => surrounds(one, here));
    default:
      return false;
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
