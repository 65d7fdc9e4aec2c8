/*
 * Puts the app's water and county tasks to work on the shipped map data and compares their answers
 * with the places in places.json, matched by uuid. The database is set up once, before the first
 * test, and both tasks reach it through the shared SQLManager. That manager is the state the tests
 * have in common: the last one switches it to the memory environment, after which the map data no
 * longer answers, so tests that need data have to stand above it.
 */
import CheapRuler from 'cheap-ruler';
import { OperationError } from '@/core/OperationError';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { Bounds } from '@/data/models/Bounds';
import type { County } from '@/data/models/County';
import type { FishingWater } from '@/data/models/FishingWater';
import { Location } from '@/data/models/Location';
import { CountyTask } from '@/data/services/counties/CountyTask';
import { FishingWaterTask } from '@/data/services/fishingWaters/FishingWaterTask';
import places from '../../../local-backend/sample-world/places.json';
import { SQLManager } from './SQLManager';

// The app's questions to the map data that it ships.

const waters = new FishingWaterTask(TaskEnvironment.production);
const counties = new CountyTask(TaskEnvironment.production);

// The manager must know its environment before setupDatabase runs, and the set-up is awaited so
// that no test queries a half-ready database.
beforeAll(async () => {
  SQLManager.instance.initialize(TaskEnvironment.production);
  await SQLManager.instance.setupDatabase();
});

/**
 * Rows from the map fill nameOnMap and not name, so the tests look the name up by uuid. An unknown
 * uuid gives undefined and shows up as a mismatch.
 */
const nameOf = ({ uuid }: FishingWater) => places.waters.find(({ id }) => id === uuid)?.name;
const idOf = (name: string) => places.waters.find((water) => water.name === name)?.id ?? '';
const countyOf = (abbreviation: string) =>
  places.counties.find((county) => county.abbreviation === abbreviation)?.id ?? '';
/**
 * Matched with toMatchObject, which compares the message alone and leaves the rest of the error
 * open.
 */
const noDataAvailable = { message: 'noDataAvailable' };

describe('the closest water', () => {
  // A rejection passes through unhandled, so a test can expect either a name or the error.
  const closestTo = async (latitude: number, longitude: number) => {
    const location = new Location(latitude, longitude);
    return nameOf(await waters.fetchClosestFishingWater({ location, radius: 2 }));
  };

  // The title takes the first column through %s, which is why the callback ignores that argument.
  test.each([
    ['on the water', 45.375, 24.627, 'Lacul Vidraru'],
    ['beside the water', 44.735, 26.19, 'Lacul Snagov'],
    ['at a river', 45.88, 22.9, 'Mureșul la Deva'],
    ['on the Danube', 43.88, 25.99, 'Dunărea la Giurgiu'],
    ['between two lakes', 44.3, 28.6, 'Lacul Siutghiol'],
  ])('%s', async (_, latitude, longitude, name) => {
    expect(await closestTo(latitude, longitude)).toBe(name);
  });

  test('in the middle of a water it is that water', async () => {
    // Promise.all keeps the order of its input, whichever query ends first, so the names line up
    // with the list of places.
    const found = await Promise.all(
      places.waters.map(({ center }) => closestTo(center.latitude, center.longitude)),
    );
    expect(found).toEqual(places.waters.map(({ name }) => name));
  });

  test('there is none far from every water', async () => {
    await expect(closestTo(45.6, 26.6)).rejects.toMatchObject(noDataAvailable);
  });
});

describe('lists of waters', () => {
  const location = new Location(44.43, 26.1);
  // The offset counts waters, not pages: page(2) begins with the third water.
  const page = async (offset: number, filter: { countyId?: string; isPrivate?: boolean } = {}) => {
    const request = { location, limit: 3, offset, ...filter };
    return (await waters.fetchClosestFishingWaters(request)).map(nameOf);
  };

  test('come by distance, page after page, and end with an empty one', async () => {
    expect(await page(0)).toEqual(['Lacul Floreasca', 'Lacul Morii', 'Lacul Cernica']);
    // Lacul Cernica closes the first page at index 2 and opens this one, so nothing is skipped or
    // repeated between offsets.
    expect(await page(2)).toEqual(['Lacul Cernica', 'Lacul Mogoșoaia', expect.any(String)]);
    // Past the end a list is empty, whereas the search for a single closest water rejects.
    expect(await page(places.waters.length)).toEqual([]);
  });

  // At 47 degrees north a degree of longitude is about 76 km and one of latitude about 111 km, so
  // an order by plain degrees would put waters to the east or west too far back.
  test('are sorted by kilometres, not by degrees', async () => {
    const oradea = new Location(47.05, 21.93);
    const closest = await waters.fetchClosestFishingWaters({
      location: oradea,
      limit: 20,
      offset: 0,
    });
    // The ruler is built for one latitude and takes its points as longitude, then latitude.
    const ruler = new CheapRuler(oradea.latitude, 'kilometers');
    const distances = closest.map(({ center }) =>
      ruler.distance(
        [oradea.longitude, oradea.latitude],
        [center?.longitude ?? 0, center?.latitude ?? 0],
      ),
    );
    // The copy is needed because sort works in place; without it the list would be compared with
    // itself.
    expect(distances).toEqual([...distances].sort((one, other) => one - other));
  });

  test('begin in a town by the Danube with the Danube', async () => {
    const zimnicea = new Location(43.66, 25.36);
    const request = { location: zimnicea, limit: 1, offset: 0 };
    const [first] = await waters.fetchClosestFishingWaters(request);
    expect(first && nameOf(first)).toBe('Dunărea la Zimnicea');
  });

  test('can be of one county, and of private or public waters only', async () => {
    const ilfov = { countyId: countyOf('IF'), isPrivate: true };
    // Two names under a limit of three: the filter leaves no others in the county.
    expect(await page(0, ilfov)).toEqual(['Balta Verde', 'Balta Salcia Bătrână']);
    const publicWaters = { ...ilfov, isPrivate: false };
    const outlines = await waters.fetchFishingWatersGeometries(publicWaters);
    expect(outlines.map(nameOf)).toContain('Lacul Snagov');
    expect(outlines.map(nameOf)).not.toContain('Balta Verde');
  });

  test('hold every water that meets a box, from inside, across or around it', async () => {
    // The north-east corner comes first, then the south-west one.
    const box = new Bounds(new Location(44.75, 26.25), new Location(44.72, 26.18));
    expect((await waters.fetchFishingWatersInsideBoundingBox(box)).map(nameOf)).toEqual([
      'Lacul Snagov',
    ]);
    // A box without waters rejects instead of giving an empty list.
    const sea = new Bounds(new Location(44, 30), new Location(43.9, 29.5));
    await expect(waters.fetchFishingWatersInsideBoundingBox(sea)).rejects.toMatchObject(
      noDataAvailable,
    );
  });
});

test('a single water tells its outline and its counties', async () => {
  const id = idOf('Complexul Razim-Sinoe');
  const water = await waters.fetchFishingWaterGeometry(id);
  expect(water).toMatchObject({ uuid: id, type: 'transitional_lake', isPrivate: false });
  const ids = water.countyIds?.split(',') ?? [];
  // Each id is asked for twice, along with one that doesn't exist; duplicates must collapse and
  // the unknown id must be passed over.
  const found = await counties.fetchCountiesByIds([...ids, ...ids, 'unknown']);
  expect(found.map(({ name }) => name)).toEqual(['Constanța', 'Tulcea']);
  await expect(waters.fetchFishingWaterGeometry('unknown')).rejects.toMatchObject(noDataAvailable);
});

test('all counties are there, in Romanian order', async () => {
  const all = await counties.fetchCountiesGeometries();
  const names = all.map(({ name = '' }) => name);
  expect(names).toHaveLength(42);
  // A plain sort goes by character codes and would put names with an initial Ș after those with Z.
  expect(names).toEqual([...names].sort(new Intl.Collator('ro').compare));
  expect(await counties.fetchCountyGeometry(countyOf('TL'))).toMatchObject({
    name: 'Tulcea',
    fishingWatersCount: expect.any(Number),
  });
  await expect(counties.fetchCountiesByIds([])).rejects.toMatchObject(noDataAvailable);
});

test('every water lies in its counties and within its own bounds', async () => {
  const all = await counties.fetchCountiesGeometries();
  // Asking for private and for public waters should bring each water exactly once; one that is
  // missing or listed twice changes the total.
  const lists = await Promise.all(
    [true, false].map((isPrivate) => waters.fetchFishingWatersGeometries({ isPrivate })),
  );
  const found = lists.flat();
  expect(found).toHaveLength(places.waters.length);
  // Offenders are collected instead of asserted one by one, so a failure lists their names.
  const astray = found.filter(({ bounds, center, countyIds, geoJSON }) => {
    if (!bounds || !center || !geoJSON?.startsWith('{"type":"FeatureCollection"')) return true;
    const own = all.filter(({ uuid = '' }) => countyIds?.split(',').includes(uuid));
    // One near county is enough, since a water may belong to several while its center lies in one.
    return !isInside(center, bounds) || !own.some((county) => isNear(center, county));
  });
  expect(astray.map(nameOf)).toEqual([]);
});

/**
 * The edges count as inside. The comparison holds for boxes that don't cross the 180th meridian.
 */
function isInside({ latitude, longitude }: Location, { northEast, southWest }: Bounds): boolean {
  return (
    latitude >= southWest.latitude &&
    latitude <= northEast.latitude &&
    longitude >= southWest.longitude &&
    longitude <= northEast.longitude
  );
}

/** The borders are drawn roughly, and rivers run along them. */
function isNear({ latitude, longitude }: Location, { bounds }: County): boolean {
  if (!bounds) return false;
  const { northEast, southWest } = bounds;
  // A tenth of a degree is about 11 km from south to north.
  const wider = new Bounds(
    new Location(northEast.latitude + 0.1, northEast.longitude + 0.1),
    new Location(southWest.latitude - 0.1, southWest.longitude - 0.1),
  );
  return isInside(new Location(latitude, longitude), wider);
}

test('a failure is not told as "nothing found"', async () => {
  // The mock rejects once; later calls reach the real method again.
  jest.spyOn(SQLManager.instance, 'executeQuery').mockRejectedValueOnce(new Error('disk I/O'));
  const request = { location: new Location(44.43, 26.1), limit: 3, offset: 0 };
  await expect(waters.fetchClosestFishingWaters(request)).rejects.toBe(OperationError.unknownError);
});

test('without a backend there is no map data either', async () => {
  // This changes the shared manager, so even the county task made for production finds no data
  // below.
  SQLManager.instance.initialize(TaskEnvironment.memory);
  const offline = new FishingWaterTask(TaskEnvironment.memory);
  const request = { location: new Location(44.43, 26.1), limit: 3, offset: 0 };
  await expect(offline.fetchClosestFishingWaters(request)).rejects.toMatchObject(noDataAvailable);
  await expect(counties.fetchCountiesGeometries()).rejects.toMatchObject(noDataAvailable);
});
