import initSqlJs from 'sql.js';
import type { County } from './counties';
import { featureCollection } from './geometry';
import type { Water } from './WaterMaker';

// The outline comes last: SQLite then reads the short columns without it.
const TABLES = `
  CREATE TABLE fishing_waters (
    uuid TEXT PRIMARY KEY NOT NULL,
    name TEXT NOT NULL,
    type TEXT NOT NULL,
    is_private INTEGER NOT NULL,
    county_ids TEXT NOT NULL,
    center_latitude REAL NOT NULL,
    center_longitude REAL NOT NULL,
    bounds_north_east_latitude REAL NOT NULL,
    bounds_north_east_longitude REAL NOT NULL,
    bounds_south_west_latitude REAL NOT NULL,
    bounds_south_west_longitude REAL NOT NULL,
    geo_json TEXT NOT NULL
  );
  CREATE INDEX fishing_waters_by_bounds ON fishing_waters (
    bounds_south_west_latitude, bounds_north_east_latitude,
    bounds_south_west_longitude, bounds_north_east_longitude
  );
  CREATE INDEX fishing_waters_by_center ON fishing_waters (
    is_private, center_latitude, center_longitude, county_ids
  );
  CREATE TABLE counties (
    uuid TEXT PRIMARY KEY NOT NULL,
    name TEXT NOT NULL,
    abbreviation TEXT NOT NULL,
    fishing_waters_count INTEGER NOT NULL,
    center_latitude REAL NOT NULL,
    center_longitude REAL NOT NULL,
    bounds_north_east_latitude REAL NOT NULL,
    bounds_north_east_longitude REAL NOT NULL,
    bounds_south_west_latitude REAL NOT NULL,
    bounds_south_west_longitude REAL NOT NULL,
    geo_json TEXT NOT NULL
  );
`;

/** The database file that the app ships, as bytes. */
export async function makeDatabase(counties: County[], waters: Water[]): Promise<Uint8Array> {
  const { Database } = await initSqlJs();
  const database = new Database();
  database.run(TABLES);
  for (const county of counties) {
    database.run('INSERT INTO counties VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)', [
      county.id,
      county.name,
      county.abbreviation,
      waters.filter((water) => !water.isPrivate && water.countyIds.includes(county.id)).length,
      ...placeColumns(county),
    ]);
  }
  for (const water of waters) {
    database.run('INSERT INTO fishing_waters VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)', [
      water.id,
      water.name,
      water.type,
      water.isPrivate ? 1 : 0,
      water.countyIds.join(','),
      ...placeColumns(water),
    ]);
  }
  database.run('ANALYZE');
  database.run('VACUUM');
  const bytes = database.export();
  database.close();
  return bytes;
}

function placeColumns({ centre, box, outline }: County | Water): (number | string)[] {
  return [
    centre[1],
    centre[0],
    box.north,
    box.east,
    box.south,
    box.west,
    featureCollection(outline),
  ];
}
