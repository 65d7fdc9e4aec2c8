import type { Bounds } from '@/data/models/Bounds';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';
import type { SqlValue } from '@/platform/geodataDatabase.types';
import { sortByClosest } from './closestDistance';
import { findRows, firstOf } from './findRows';
import { toFishingWater } from './readRows';

// Waters with their outlines, as the shipped map data holds them. Their names and all else stand
// in the documents with the same ids.

export interface WaterFilter {
  countyId?: string;
  isPrivate?: boolean;
}

/** Those whose own rectangle meets the box or touches it. */
export function findWatersInside({ northEast, southWest }: Bounds): Promise<FishingWater[]> {
  return selectWaters(
    `WHERE bounds_south_west_latitude <= ? AND bounds_north_east_latitude >= ?
      AND bounds_south_west_longitude <= ? AND bounds_north_east_longitude >= ?`,
    [northEast.latitude, southWest.latitude, northEast.longitude, southWest.longitude],
  );
}

/** By its shore, of all waters whose rectangle comes within the radius, in kilometres. */
export async function findClosestWater(location: Location, radius: number): Promise<FishingWater> {
  const waters = await findWatersInside(location.toBoundingBox(radius));
  return firstOf(sortByClosest(waters, location));
}

/** A page of waters, those with the nearest centres first. */
export function findWatersByDistance({
  location,
  limit,
  offset,
  ...filter
}: WaterFilter & { location: Location; limit: number; offset: number }): Promise<FishingWater[]> {
  const { condition, values } = conditionOf(filter);
  const { latitude, longitude } = location;
  // The page is chosen by the centres alone; only its own waters are read with their outlines.
  return selectWaters(
    `JOIN (
      SELECT uuid AS id,
        (center_latitude - ?) * (center_latitude - ?) +
        (center_longitude - ?) * (center_longitude - ?) AS distance_squared
      FROM fishing_waters WHERE ${condition}
      ORDER BY distance_squared LIMIT ? OFFSET ?
    ) ON uuid = id ORDER BY distance_squared`,
    [latitude, latitude, longitude, longitude, ...values, limit, offset],
  );
}

export function findWaters(filter: WaterFilter): Promise<FishingWater[]> {
  const { condition, values } = conditionOf(filter);
  return selectWaters(`WHERE ${condition}`, values);
}

export async function findWater(id: string): Promise<FishingWater> {
  return firstOf(await selectWaters('WHERE uuid = ?', [id]));
}

async function selectWaters(which: string, values: SqlValue[]): Promise<FishingWater[]> {
  const rows = await findRows(`SELECT fishing_waters.* FROM fishing_waters ${which}`, values);
  return rows.map(toFishingWater);
}

function conditionOf({ countyId, isPrivate }: WaterFilter): {
  condition: string;
  values: SqlValue[];
} {
  const conditions = ['TRUE'];
  const values: SqlValue[] = [];
  if (isPrivate !== undefined) {
    conditions.push('is_private = ?');
    values.push(isPrivate ? 1 : 0);
  }
  if (countyId !== undefined) {
    conditions.push("county_ids LIKE '%' || ? || '%'");
    values.push(countyId);
  }
  return { condition: conditions.join(' AND '), values };
}
