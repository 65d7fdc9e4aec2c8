import texts from '@/localization/ro.json';
import { type OpenedApp, openApp } from './support/openApp';
import { signedIn } from './support/signedIn';

let app: OpenedApp;
beforeAll(async () => {
  app = await openApp();
});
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
  await page.getByRole('progressbar').waitFor({ state: 'detached' });
});

test('a signal without an answer leads to the same splash, and Retry to the feed', async () => {
  const { accounts, records } = app.server.services;
  const uid = accounts.create({ email: 'ana@lumaro.test', password: 'parola1' });
  records.commit([{ set: `users/${uid}`, fields: { uuid: uid, firstName: 'Ana' } }]);
  const page = await app.openPage('/', await signedIn(app.server));
  const feed = page.getByRole('tab', { name: texts['Main.scene.feed.tab.title'] });
  await feed.waitFor();
  // Lost on the way: nothing ever comes back.
  await page.route(/Firestore|\/documents/, () => {});
  await page.reload();
  const retry = page.getByText(texts['Retry.title'], { exact: true });
  // A question has 8 seconds; two that wait for each other take longer.
  await retry.waitFor({ timeout: 15_000 });
  await page.unrouteAll();
  await retry.click();
  await feed.waitFor();
});

test("starts at the computer's network address, where browsers make no ids", async () => {
  const page = await app.openPage('about:blank');
  await page.addInitScript(() => Reflect.deleteProperty(Crypto.prototype, 'randomUUID'));
  await page.goto(app.server.url);
  await page.getByText(texts['Onboarding.scene.first.step.title']).waitFor();
});
