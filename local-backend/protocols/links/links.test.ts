/*
 * Follows a link from its making to the redirect and on to its data, against a running server.
 */
import { type Server, startServer } from '../../server';

let server: Server;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.stop());

test('a link opens the app, which finds the same texts again', async () => {
  const link = { title: 'Crap', data: { referrerId: 'u1', entityId: 'c1', shareType: 'catch' } };
  const made = await fetch(`${server.url}/l`, { method: 'POST', body: JSON.stringify(link) });
  const { id, url } = await made.json();
  // The redirect is not followed, because the location itself is what gets checked.
  const opened = await fetch(url, { redirect: 'manual' });
  expect(opened.headers.get('location')).toBe(`/?link=${id}`);
  expect(await (await fetch(`${url}/data`)).json()).toMatchObject(link);
});
