import texts from '@/localization/ro.json';
import { type OpenedApp, openApp } from './support/openApp';

let app: OpenedApp;
beforeAll(async () => {
  app = await openApp();
}, 120_000);
afterAll(() => app.close());

test('without a connection the splash says so, and the app goes on when it is back', async () => {
  const page = await app.openPage();
  const context = page.context();
  // The Internet doesn't answer yet: the plain splash waits.
  await context.route(
    (url) => url.pathname === '/',
    (route) => (route.request().method() === 'HEAD' ? route.abort() : route.continue()),
  );
  await page.reload();
  await page.getByRole('progressbar').waitFor();
  await context.setOffline(true);
  const message = page.getByText(texts['No.internet.connection.text']);
  await message.waitFor();
  await page.getByText(texts['Retry.title'], { exact: true }).click();
  await message.waitFor();
  await context.unrouteAll();
  await context.setOffline(false);
  await message.waitFor({ state: 'detached' });
  expect(await page.getByRole('progressbar').count()).toBe(0);
}, 30_000);
