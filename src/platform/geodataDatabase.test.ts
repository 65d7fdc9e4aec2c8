import { openGeodataDatabase } from './geodataDatabase';

test('what was lost on a weak line is asked for again', async () => {
  const fetch = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Offline'));
  await expect(openGeodataDatabase()).rejects.toThrow('Offline');
  fetch.mockRestore();
  await openGeodataDatabase();
});

test('answers from the map data that ships with the app', async () => {
  const database = await openGeodataDatabase();
  const counties = await database.execute(
    'SELECT name, center_latitude FROM counties WHERE abbreviation = ?',
    ['TL'],
  );
  expect(counties).toEqual([[{ name: 'Tulcea', center_latitude: expect.any(Number) }]]);
  await expect(database.execute('SELECT name FROM nowhere', [])).rejects.toThrow(/nowhere/);
});
