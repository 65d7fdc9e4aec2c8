import facts from '../../local-backend/sample-world/places.json';
import { distanceInMetres } from './geometry';
import { readLakes, readRivers } from './places';

test('the shipped map data is made from the lists as they are now', () => {
  const names = [...readLakes('lakes.csv'), ...readRivers(), ...readLakes('ponds.csv')].map(
    ({ name }) => name,
  );
  expect(facts.waters.map(({ name }) => name)).toEqual(names);
  expect(new Set(names).size).toBe(names.length);
});

test('whoever drives to a river arrives at the town in its name', () => {
  const far = readRivers().filter(({ name, at }) => {
    const center = facts.waters.find((water) => water.name === name)?.center;
    return !center || distanceInMetres(at, [center.longitude, center.latitude]) > 10_000;
  });
  expect(far).toEqual([]);
});
