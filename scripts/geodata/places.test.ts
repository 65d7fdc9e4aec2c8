import facts from '../../local-backend/sample-world/places.json';
import { readLakes, readRivers } from './places';

test('the shipped map data is made from the lists as they are now', () => {
  const names = [...readLakes('lakes.csv'), ...readRivers(), ...readLakes('ponds.csv')].map(
    ({ name }) => name,
  );
  expect(facts.waters.map(({ name }) => name)).toEqual(names);
  expect(new Set(names).size).toBe(names.length);
});
