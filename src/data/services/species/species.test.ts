import { TaskEnvironment } from '@/core/TaskEnvironment';
import { readQuery } from '@/platform/cloud/documents';
import { SpeciesTask } from './SpeciesTask';

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@/platform/cloud/documents', () => ({ readQuery: jest.fn() }));

const DAY = 24 * 60 * 60 * 1000;

const fetchNames = async () => {
  const species = await new SpeciesTask(TaskEnvironment.production).fetchSpecies();
  return species.map(({ name }) => name);
};

const backendHas = (...names: string[]) =>
  jest
    .mocked(readQuery)
    .mockResolvedValue(
      names.map((name) => ({ id: name, path: `species/${name}`, data: { uuid: name, name } })),
    );

afterEach(() => jest.restoreAllMocks());

test('species stay on the phone for a week', async () => {
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now');
  backendHas();
  expect(await fetchNames()).toEqual([]);
  backendHas('Crap');
  expect(await fetchNames()).toEqual(['Crap']);
  backendHas('Crap', 'Somn');
  clock.mockReturnValue(now + 6 * DAY);
  expect(await fetchNames()).toEqual(['Crap']);
  clock.mockReturnValue(now + 8 * DAY);
  expect(await fetchNames()).toEqual(['Crap', 'Somn']);
});
