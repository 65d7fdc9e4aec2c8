import type { FeatureCollection } from 'geojson';
import * as polygons from '@/data/local/polygons';
import { Location } from '@/data/models/Location';
import { labelsWithRoom } from './labelsWithRoom';

jest.mock('@/data/local/polygons', () => ({
  contains: jest.fn(jest.requireActual<typeof polygons>('@/data/local/polygons').contains),
}));

/** A square around its name, one degree wide. */
function county(id: string, longitude: number) {
  const [west, east] = [longitude - 0.5, longitude + 0.5];
  const square = [
    [west, 44],
    [east, 44],
    [east, 45],
    [west, 45],
    [west, 44],
  ];
  const outline: FeatureCollection = {
    type: 'FeatureCollection',
    features: [
      { type: 'Feature', properties: {}, geometry: { type: 'Polygon', coordinates: [square] } },
    ],
  };
  const location = new Location(44.5, longitude);
  return { id, name: `Județul ${id}`, abbreviation: id, location, width: 1, outline };
}

test('a name moves within its county only, and is soon given up on a small map', () => {
  const counties = [county('IF', 26), county('B', 26.2)];
  const labels = (pointsPerDegree: number) =>
    labelsWithRoom(counties, pointsPerDegree).map(({ id }) => id);
  expect(labels(40)).toEqual(['IF', 'B']);
  jest.mocked(polygons.contains).mockClear();
  expect(labels(5)).toEqual(['IF']);
  expect(jest.mocked(polygons.contains).mock.calls.length).toBeLessThan(20);
});
