import { openGeodataDatabase } from './geodataDatabase';

test('answers from the map data that ships with the app', async () => {
  const database = await openGeodataDatabase();
  const counties = await database.execute(
    'SELECT name, center_latitude FROM counties WHERE abbreviation = ?',
    ['TL'],
  );
  expect(counties).toEqual([[{ name: 'Tulcea', center_latitude: expect.any(Number) }]]);
  await expect(database.execute('SELECT name FROM nowhere', [])).rejects.toThrow(/nowhere/);
});
