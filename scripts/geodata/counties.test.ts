import { ringOf } from '../../tests/support/ringOf';
import { makeCounty } from './counties';
import type { Polygon, Position } from './geometry';

const square = (south: number, north: number): Polygon => [
  ringOf({ west: 25, east: 25.2, south, north }),
];

/** Two counties, one above the other. */
const counties = new Map([
  ['N', square(44.2, 44.4)],
  ['S', square(44, 44.2)],
]);

const riverAt = (latitude: number) =>
  Array.from({ length: 100 }, (_, index): Position => [25 + index / 500, latitude]);

test.each([
  ['the country ends in the river that runs 7 km beside its border', 43.94, 43.94],
  ['a border between counties stays where it is', 44.06, 44],
])('%s', (_, river, south) => {
  const county = makeCounty({ name: 'Sud', abbreviation: 'S' }, counties, riverAt(river));
  expect(county.box).toMatchObject({ south, north: 44.2 });
});
