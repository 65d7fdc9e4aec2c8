import { openGeodataDatabase } from '@/platform/geodataDatabase';

test('the map data shipped with the app answers', async () => {
  const database = await openGeodataDatabase();
  const question = 'SELECT name FROM counties WHERE name > ? ORDER BY name LIMIT ?';
  expect(await database.execute(question, ['T', 2])).toEqual([
    [{ name: 'Teleorman' }, { name: 'Timiș' }],
  ]);
});
