/*
 * Turns rows of the map database into waters and counties. Texts, kinds and counts go through the
 * model parsers, while coordinates go through toLocation, directly for the center and by way of
 * toBounds for the two corners. A coordinate that is missing leaves the whole center or rectangle
 * undefined, never half filled.
 */
import { Bounds } from '@/data/models/Bounds';
import { County } from '@/data/models/County';
import { FishingWater } from '@/data/models/FishingWater';
import { Location } from '@/data/models/Location';
import { parseKind, parseNumberOrZero, parseString } from '@/data/models/ModelParser';
import type { SqlRow, SqlValue } from '@/platform/geodataDatabase.types';

const parseType = parseKind(FishingWater.Type);

/** The map data knows where a water lies; all else stands in its document. */
export function toFishingWater(row: SqlRow): FishingWater {
  const water = new FishingWater();
  water.uuid = parseString(row.uuid);
  // The column goes to nameOnMap, so it can't be mistaken for the name in the document.
  water.nameOnMap = parseString(row.name);
  water.type = parseType(row.type);
  water.countyIds = parseString(row.county_ids);
  water.geoJSON = parseString(row.geo_json);
  water.bounds = toBounds(row);
  water.center = toLocation(row.center_latitude, row.center_longitude);
  return water;
}

export function toCounty(row: SqlRow): County {
  const county = new County();
  county.uuid = parseString(row.uuid);
  county.name = parseString(row.name);
  county.abbreviation = parseString(row.abbreviation);
  county.geoJSON = parseString(row.geo_json);
  county.fishingWatersCount = parseNumberOrZero(row.fishing_waters_count);
  county.bounds = toBounds(row);
  county.center = toLocation(row.center_latitude, row.center_longitude);
  return county;
}

/**
 * Both corners are needed; if either is undefined, so is the result.
 */
function toBounds(row: SqlRow): Bounds | undefined {
  const northEast = toLocation(row.bounds_north_east_latitude, row.bounds_north_east_longitude);
  const southWest = toLocation(row.bounds_south_west_latitude, row.bounds_south_west_longitude);
  return northEast && southWest && new Bounds(northEast, southWest);
}

function toLocation(
  latitude: SqlValue | undefined,
  longitude: SqlValue | undefined,
): Location | undefined {
  // Checking the type instead of truthiness keeps 0, a valid coordinate, and turns null into
  // undefined.
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return undefined;
  return new Location(latitude, longitude);
}
