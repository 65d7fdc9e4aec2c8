import { OperationError } from '@/core/OperationError';
import { askMapData } from '@/data/local/askMapData';
import { sortByClosest } from '@/data/local/closestDistance';
import { toFishingWater } from '@/data/local/readRows';
import type { Bounds } from '@/data/models/Bounds';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';
import type { SqlValue } from '@/platform/geodataDatabase.types';
import { FishingWaterService, type WaterFilter } from './FishingWaterService';

/** Waters: their outlines stand in the app's map data, all else in the cloud. */
export class FishingWaterTask extends FishingWaterService {
  async fetchFishingWaterGeometry(id: string): Promise<FishingWater> {
    const statement = 'SELECT * FROM fishing_waters WHERE uuid = ?';
    const [water] = await askMapData(toFishingWater, statement, [id]);
    return water;
  }

  fetchFishingWatersGeometries(filter: WaterFilter): Promise<FishingWater[]> {
    const { condition, values } = conditionOf(filter);
    const statement = `SELECT * FROM fishing_waters WHERE ${condition}`;
    return askMapData(toFishingWater, statement, values);
  }

  /** Those whose own rectangle meets the box or touches it. */
  fetchFishingWatersInsideBoundingBox({ northEast, southWest }: Bounds) {
    return askMapData(
      toFishingWater,
      `SELECT * FROM fishing_waters
        WHERE bounds_south_west_latitude <= ? AND bounds_north_east_latitude >= ?
          AND bounds_south_west_longitude <= ? AND bounds_north_east_longitude >= ?`,
      [northEast.latitude, southWest.latitude, northEast.longitude, southWest.longitude],
    );
  }

  /** The water with the closest shore, of all whose rectangle comes within the radius. */
  async fetchClosestFishingWater({
    location,
    radius,
  }: {
    location: Location;
    /** In kilometres. */
    radius: number;
  }): Promise<FishingWater> {
    const waters = await this.fetchFishingWatersInsideBoundingBox(location.toBoundingBox(radius));
    const [closest] = sortByClosest(waters, location);
    return closest;
  }

  /** A page of waters, those with the nearest centres first. Behind the last water it is empty. */
  async fetchClosestFishingWaters({
    location: { latitude, longitude, longitudeScale },
    limit,
    offset,
    ...filter
  }: WaterFilter & {
    location: Location;
    limit: number;
    /** How many waters the earlier pages held. */
    offset: number;
  }): Promise<FishingWater[]> {
    const { condition, values } = conditionOf(filter);
    try {
      return await askMapData(
        toFishingWater,
        // The centres alone choose the page; only its own waters are read with their outlines.
        `SELECT fishing_waters.* FROM fishing_waters JOIN (
            SELECT uuid AS id,
              (center_latitude - ?) * (center_latitude - ?) +
              (center_longitude - ?) * (center_longitude - ?) * ? AS distance_squared
            FROM fishing_waters WHERE ${condition}
            ORDER BY distance_squared LIMIT ? OFFSET ?
          ) ON uuid = id ORDER BY distance_squared`,
        [latitude, latitude, longitude, longitude, longitudeScale ** 2, ...values, limit, offset],
      );
    } catch (error) {
      if (error !== OperationError.noDataAvailable || this.isInvalidEnvironment()) throw error;
      return [];
    }
  }
}

function conditionOf({ countyId, isPrivate }: WaterFilter) {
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
