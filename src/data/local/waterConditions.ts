/*
 * Builds SQL for choosing waters, with a question mark for each value; the values must stand in
 * the order of their marks.
 */
import type { Bounds } from '@/data/models/Bounds';
import type { SqlValue } from '@/platform/geodataDatabase.types';
import type { SQLiteOperation } from './SQLiteOperation';

/** Waters whose own rectangle meets the box or touches it. */
export function watersInside({ northEast, southWest }: Bounds): SQLiteOperation.Query {
  // Two rectangles meet when each begins before the other ends, on both axes.
  return {
    statement: `SELECT * FROM fishing_waters
      WHERE bounds_south_west_latitude <= ? AND bounds_north_east_latitude >= ?
        AND bounds_south_west_longitude <= ? AND bounds_north_east_longitude >= ?`,
    values: [northEast.latitude, southWest.latitude, northEast.longitude, southWest.longitude],
  };
}

interface WaterFilter {
  countyId?: string;
  isPrivate?: boolean;
}

export function conditionOf({ countyId, isPrivate }: WaterFilter): {
  condition: string;
  values: SqlValue[];
} {
  // Keeps the condition valid without filters; a private filter gives "TRUE AND is_private = ?".
  const conditions = ['TRUE'];
  const values: SqlValue[] = [];
  // False is a filter too.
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
