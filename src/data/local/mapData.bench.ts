import { performance } from 'node:perf_hooks';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { Location } from '@/data/models/Location';
import { FishingWaterTask } from '@/data/services/fishingWaters/FishingWaterTask';
import type { SqlRow } from '@/platform/geodataDatabase.types';
import { SQLManager } from './SQLManager';

const MANY = 10_000;

const task = new FishingWaterTask(TaskEnvironment.production);

const places = [
  ['on a lake', new Location(44.73, 26.18)],
  ['at the Danube', new Location(43.88, 25.99)],
  ['in the Delta', new Location(45.1, 29.3)],
] as const;

test('questions to the map data', async () => {
  SQLManager.instance.initialize(TaskEnvironment.production);
  await SQLManager.instance.setupDatabase();
  await measureAll('the shipped waters');
  await addWaters();
  await measureAll(`${MANY} waters`);
});

async function measureAll(waters: string): Promise<void> {
  for (const [where, location] of places) {
    await measure(`closest of ${waters}, ${where}`, () =>
      task.fetchClosestFishingWater({ location, radius: 2 }),
    );
  }
  const [[, location]] = places;
  for (const offset of [0, 100]) {
    const page = { location, limit: 10, offset, isPrivate: false };
    await measure(`10 nearest of ${waters} behind ${offset}`, () =>
      task.fetchClosestFishingWaters(page),
    );
  }
}

/** The median of 21 runs. */
async function measure(name: string, run: () => Promise<unknown>): Promise<void> {
  const times: number[] = [];
  while (times.length < 21) {
    const start = performance.now();
    await run();
    times.push(performance.now() - start);
  }
  const median = times.sort((a, b) => a - b)[10] ?? 0;
  process.stdout.write(`${name}: ${median.toFixed(2)} ms\n`);
}

/** Copies of the shipped waters, scattered around them. */
async function addWaters(): Promise<void> {
  const rows = (await select('SELECT * FROM fishing_waters')).flat();
  for (let number = rows.length; number < MANY; number += 1) {
    const row = rows[number % rows.length] ?? {};
    const [east, north] = [((number * 37) % 100) / 50 - 1, ((number * 61) % 100) / 50 - 1];
    const columns = Object.entries(row).map(([name, value]) => {
      if (name === 'uuid') return `copy${number}`;
      if (typeof value === 'number' && name.endsWith('latitude')) return value + north;
      if (typeof value === 'number' && name.endsWith('longitude')) return value + east;
      return typeof value === 'string' && name === 'geo_json' ? moved(value, east, north) : value;
    });
    const places = columns.map(() => '?').join(', ');
    await select(`INSERT INTO fishing_waters VALUES (${places})`, columns);
  }
}

function select(statement: string, values: SqlRow[string][] = []): Promise<SqlRow[][]> {
  return SQLManager.instance.executeQuery(statement, values);
}

function moved(outline: string, east: number, north: number): string {
  return outline.replace(
    /\[(-?[\d.]+),(-?[\d.]+)\]/g,
    (_, longitude, latitude) =>
      `[${(Number(longitude) + east).toFixed(5)},${(Number(latitude) + north).toFixed(5)}]`,
  );
}
