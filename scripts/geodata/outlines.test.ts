import { ringOf } from '../../tests/support/ringOf';
import { drawOutline } from './outlines';
import { boxOf, contains, distanceInMetres, type Polygon, type Position } from './geometry';

const square = (west: number, east: number) => ringOf({ west, east, south: 45, north: 45.018 });

/** Two halves of a lake of about 2 × 2 km, cut along the middle as the map data does. */
const WEST: Polygon = [square(26, 26.0125)];
const EAST: Polygon = [square(26.0125, 26.025)];

test('pieces of a lake grow together, with round corners and short edges', () => {
  const { polygons, centre } = drawOutline([WEST, EAST], []);
  expect(polygons).toHaveLength(1);
  const [shore = []] = polygons[0] ?? [];
  expect(boxOf(shore)).toMatchObject({
    west: expect.closeTo(26, 2),
    east: expect.closeTo(26.025, 2),
  });
  expect(contains([shore], [26.0125, 45.009])).toBe(true);
  expect(contains([shore], [26.0001, 45.0001])).toBe(false);
  expect(contains([shore], centre)).toBe(true);
  const edges = shore.slice(1).map((to, index) => distanceInMetres(shore[index] ?? to, to));
  expect(Math.max(...edges)).toBeLessThan(251);
});

test('a channel joins what lies apart', () => {
  const far: Polygon = [square(26.05, 26.07)];
  const along: Position[] = [
    [26.01, 45.009],
    [26.06, 45.009],
  ];
  expect(drawOutline([WEST, far], []).polygons).toHaveLength(2);
  expect(drawOutline([WEST, far], [{ along, width: 400 }]).polygons).toHaveLength(1);
  expect(drawOutline([], [{ along, width: 100 }]).polygons).toHaveLength(1);
});
