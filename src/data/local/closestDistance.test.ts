import { FishingWater } from '@/data/models/FishingWater';
import { Location } from '@/data/models/Location';
import { determineClosestDistanceFromLocationToGeoJSON, sortByClosest } from './closestDistance';

const here = new Location(45, 25);
/** 1, 2 and 3 hundredths of a degree further north. */
const [near, middle, far] = [
  [25, 45.01],
  [25, 45.02],
  [25, 45.03],
];

const feature = (type: string, coordinates: unknown) => ({
  type: 'Feature',
  geometry: { type, coordinates },
});
const collection = (...features: unknown[]) => ({ type: 'FeatureCollection', features });
const distanceTo = (outline: unknown) =>
  determineClosestDistanceFromLocationToGeoJSON(here, JSON.stringify(outline));

test.each([
  ['a point', feature('Point', near)],
  ['points', feature('MultiPoint', [far, near])],
  ['a line', feature('LineString', [far, near, middle])],
  ['lines', feature('MultiLineString', [[far], [middle, near]])],
  ['a polygon, by its island', feature('Polygon', [[far, middle], [near]])],
  ['polygons', feature('MultiPolygon', [[[far]], [[middle], [near]]])],
  [
    'several geometries',
    {
      type: 'Feature',
      geometry: {
        type: 'GeometryCollection',
        geometries: [
          { type: 'Point', coordinates: far },
          { type: 'Circle', coordinates: here },
          { type: 'LineString', coordinates: [middle, near] },
        ],
      },
    },
  ],
  ['several features', collection(feature('Point', far), feature('Point', near))],
])('the distance to %s is that to its nearest point', (_, outline) => {
  expect(distanceTo(outline)).toBeCloseTo(1.111, 2);
});

/** Corners some hundredths of a degree around `here`, or around a place as far north of it. */
const ring = (size: number, north = 0) => [
  [25 - size, 45 + north - size],
  [25 + size, 45 + north - size],
  [25 + size, 45 + north + size],
  [25 - size, 45 + north + size],
];

test.each([
  ['a lake', feature('Polygon', [ring(0.1)]), 0],
  ['one of several lakes', feature('MultiPolygon', [[ring(0.1, 1)], [ring(0.1)]]), 0],
  ['a part of a lake', collection(feature('Point', near), feature('Polygon', [ring(0.1)])), 0],
  ['an island', feature('Polygon', [ring(0.1), ring(0.01)]), 1.364],
  ['the bend of a river', feature('LineString', ring(0.01)), 1.364],
])('from within %s', (_, outline, distance) => {
  expect(distanceTo(outline)).toBeCloseTo(distance, 2);
});

test('east and west are measured as truly as north and south', () => {
  expect(distanceTo(feature('Point', [25.1, 45]))).toBeCloseTo(7.885, 2);
});

test.each([
  ['a bare geometry', { type: 'Polygon', coordinates: [[near]] }, 0],
  ['an unknown geometry', collection(feature('Circle', near)), 0],
  ['no features', collection(), 0],
  ['null', null, 1],
  ['a feature without geometry', collection(feature('Point', near), { geometry: null }), 1],
  ['a point without coordinates', feature('Point', undefined), 1],
  ['a point that is none', feature('Point', ['north', 45]), 1],
])('%s has no distance', (_, outline, logged) => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  expect(distanceTo(outline)).toBeUndefined();
  expect(log).toHaveBeenCalledTimes(logged);
  log.mockRestore();
});

test('waters are sorted by their shores; one without an outline comes first', () => {
  const outlines = { a: feature('Point', far), b: feature('Point', near), c: undefined };
  const waters = Object.entries(outlines).map(([uuid, outline]) =>
    Object.assign(new FishingWater(), { uuid, geoJSON: JSON.stringify(outline) }),
  );
  const order = (list: FishingWater[]) => list.map(({ uuid }) => uuid).join('');
  expect(order(sortByClosest(waters, undefined))).toBe('abc');
  expect(order(sortByClosest(waters, here))).toBe('cba');
});
