import type { Page } from 'playwright-core';
import { SceneTag } from '@/core/SceneTag';
import texts from '@/localization/ro.json';
import { button } from './support/button';
import { loseAnswer } from './support/loseAnswer';
import { sceneAddress } from './support/sceneAddress';
import { signedIn } from './support/signedIn';
import { soon } from './support/soon';
import { takenPhoto } from './support/takenPhoto';
import { useSampleApp } from './support/useSampleApp';

const app = useSampleApp();

const press = (page: Page, name: string) => button(page, name).last().click();
const confirm = (page: Page) => press(page, texts['Yes.title']);
const profileOf = (userId: string) => sceneAddress(SceneTag.UserProfileScene, { userId });
const tab = (page: Page, title: string) => page.getByRole('tab', { name: title }).click();
const ownProfile = (page: Page) => tab(page, texts['Main.scene.profile.tab.title']);
const userDocument = (id: string) => app.server.services.records.get(`users/${id}`);

test('whom one follows learns of it; who is blocked is out of sight until unblocked', async () => {
  const ion = await app.openAs('ion');
  await ownProfile(ion);
  const followers = ion.getByRole('button', { name: texts['Followers.title'] });
  const before = Number(userDocument('ion')?.followerCount);
  await followers.getByText(String(before)).waitFor();

  const elena = await app.openAs('elena', profileOf('ion'));
  await press(elena, texts['Follow.title']);
  await followers.getByText(String(before + 1)).waitFor();
  await press(elena, texts['Unfollow.title']);
  await confirm(elena);
  await followers.getByText(String(before)).waitFor();

  const cards = elena.getByRole('cell');
  const cardsOfIon = cards.filter({ hasText: 'Ion Popa' });
  const back = () => press(elena, texts['Back.accessibility.label']);
  await button(elena, texts['Follow.title']).waitFor();
  await press(elena, texts['More.accessibility.label']);
  await press(elena, texts['Block.title']);
  await confirm(elena);
  const unblock = button(elena, texts['Unblock.title']);
  await unblock.waitFor();
  await button(elena, texts['Follow.title']).waitFor({ state: 'detached' });
  await back();
  await cards.first().waitFor();
  await soon(async () => expect(await cardsOfIon.count()).toBe(0));

  await elena.goto(new URL(profileOf('ion'), app.server.url).href);
  await unblock.click();
  await confirm(elena);
  await button(elena, texts['Follow.title']).waitFor();
  await elena.getByText('Capturi (8)').waitFor();
  await back();
  await cardsOfIon.first().waitFor();
});

test("somebody's first catch appears in the open profile, and goes when it is deleted", async () => {
  const { records } = app.server.services;
  const ana = await app.openAs('ana', profileOf('elena'));
  await button(ana, texts['Follow.title']).waitFor();
  const elena = await app.openAs('elena');
  await ownProfile(elena);
  const places = button(elena, texts['My.profile.scene.add.catch.title']);
  await places.nth(2).waitFor();

  const [other] = records.list('catches', { where: [['user.uuid', 'ion']], limit: 1 });
  const user = { uuid: 'elena', firstName: 'Elena', lastName: 'Radu' };
  const fields = { ...other?.fields, uuid: 'first', user, description: 'Primul!', images: null };
  records.commit([{ set: 'catches/first', fields: { ...fields, createdAt: new Date() } }]);
  for (const page of [ana, elena]) {
    await page.getByText('Capturi (1)').waitFor();
    await button(page, 'Primul!').first().waitFor();
  }
  await soon(async () => expect(await places.count()).toBe(2));

  await button(elena, 'Primul!').first().click();
  await press(elena, texts['More.accessibility.label']);
  await press(elena, texts['Delete.title']);
  await confirm(elena);
  await ana.getByText('Capturi (1)').waitFor({ state: 'detached' });
  await places.nth(2).waitFor();
  await elena.getByText('Capturi (0)').waitFor();
});

test('a strip is read on to its end, and stays where it is when something changes', async () => {
  const { records } = app.server.services;
  const page = await app.openAs('ana', profileOf('mihai'));
  const strip = page.getByRole('list', { name: 'Capturi' });
  const tiles = strip.getByRole('button');
  await tiles.nth(4).waitFor();
  const total = records.list('users/mihai/catches', {}).length;
  await soon(async () => {
    await strip.evaluate((element) => (element.scrollLeft = element.scrollWidth));
    expect(await tiles.count()).toBeGreaterThanOrEqual(total);
  });
  const offset = () => strip.evaluate(({ scrollLeft }) => scrollLeft);
  const [before, last] = [await offset(), await tiles.last().elementHandle()];
  records.commit([{ update: 'users/mihai', changes: { catchCount: 1234 } }]);
  await page.getByText('Capturi (1.234)').waitFor();
  expect(await offset()).toBe(before);
  expect(await last?.evaluate((element) => element.isConnected)).toBe(true);
});

test('strips that a broken connection has kept away come when it returns', async () => {
  const options = await signedIn(app.server);
  const page = await app.openPage('about:blank', options);
  await page.route(/Listen\/channel/, async (route) => {
    const request = decodeURIComponent(route.request().postData() ?? '');
    if (!/"parent":"[^"]*\/users\/ion"/.test(request)) return route.continue();
    await page.context().setOffline(true);
    await route.abort();
  });
  await page.goto(new URL(profileOf('ion'), app.server.url).href);
  await page.getByText('Capturi (8)').waitFor();
  const notice = page.getByText(texts['No.internet.connection.title'], { exact: true });
  await notice.waitFor({ state: 'attached' });
  await page.getByRole('progressbar').waitFor({ state: 'detached' });
  const tiles = page.getByRole('button').filter({ has: page.locator('img[src*="catches/"]') });
  expect(await tiles.count()).toBe(0);
  await page.unrouteAll();
  await page.context().setOffline(false);
  await tiles.nth(5).waitFor();
});

test('pictures that were out of reach come when there is a connection again', async () => {
  const page = await app.openAs('ana');
  // It would be loaded for later, too.
  await page.route(/back_arrow_icon/, (route) => route.abort());
  await page.getByRole('cell').first().waitFor();
  await page.context().setOffline(true);
  await page.getByText(texts['No.internet.connection.title']).waitFor();
  await ownProfile(page);
  await button(page, texts['Edit.title']).waitFor();
  const pictures = page.locator('img[src*="users/ana/"]');
  await pictures.first().waitFor({ state: 'detached' });
  await press(page, texts['Settings.title']);
  const arrow = button(page, texts['Back.accessibility.label']).locator('img');
  await arrow.waitFor({ state: 'detached' });
  await page.unrouteAll();
  await page.context().setOffline(false);
  await arrow.waitFor({ state: 'attached' });
  // The cover and the avatar.
  await pictures.nth(1).waitFor({ state: 'attached' });
});

test('names, pictures and words change for everybody, also when their form is left', async () => {
  const ion = await app.openAs('ion', profileOf('ana'));
  await ion.getByText('Ana Pop').first().waitFor();
  const ana = await app.openAs('ana');
  await ownProfile(ana);
  await press(ana, texts['Edit.title']);
  const firstName = ana.getByLabel(texts['Edit.profile.scene.first.name.title'], { exact: true });
  const save = button(ana, texts['Save.title']);
  await firstName.fill('');
  await ana.getByText(texts['Edit.profile.scene.first.name.empty.error']).waitFor();
  expect(await save.isDisabled()).toBe(true);
  await firstName.fill('Ana-Maria');
  for (const edit of [
    button(ana, texts['Edit.title']).nth(-2),
    button(ana, texts['Edit.title']).last(),
  ]) {
    await edit.click();
    const chooser = ana.waitForEvent('filechooser');
    await press(ana, texts['Photo.library.title']);
    await (await chooser).setFiles(await takenPhoto());
  }
  const before = userDocument('ana');

  await ana.context().setOffline(true);
  await save.click();
  await ana.getByText(texts['Operation.error.no.internet.connection']).waitFor();
  await press(ana, texts['OK.title']);
  await ana.context().setOffline(false);
  app.server.flags.delay = 500;
  await save.click();
  await press(ana, texts['Back.accessibility.label']);
  await save.waitFor({ state: 'detached' });
  await press(ana, texts['Edit.title']);
  const description = ana.getByLabel(texts['Edit.profile.scene.description.title']);
  await soon(async () => expect(await firstName.inputValue()).toBe('Ana-Maria'));
  await description.fill('Acum la știucă.');
  await save.click();
  await ion.getByText('Ana-Maria Pop').first().waitFor();
  await ion.getByText('Acum la știucă.').waitFor();
  await save.waitFor({ state: 'detached' });
  await ana.getByText('Ana-Maria Pop').first().waitFor();
  app.server.flags.delay = 0;
  const after = userDocument('ana');
  expect(after?.avatarImage).not.toEqual(before?.avatarImage);
  expect(after?.coverImage).not.toEqual(before?.coverImage);
  expect(after).toMatchObject({ description: 'Acum la știucă.', email: 'ana@lumaro.test' });

  await press(ana, texts['Edit.title']);
  await description.fill('');
  await button(ana, texts['Edit.title']).last().click();
  await press(ana, texts['Edit.profile.scene.remove.image.title']);
  await save.click();
  await save.waitFor({ state: 'detached' });
  expect(userDocument('ana')).toMatchObject({ description: '', coverImage: null });
  expect(userDocument('ana')?.avatarImage).toEqual(after?.avatarImage);
});

test('a user name can be put back after a lost answer', async () => {
  const page = await app.openAs('elena');
  const stored = () => userDocument('elena')?.username;
  const before = String(stored());
  await ownProfile(page);
  await press(page, texts['Edit.title']);
  const username = page.getByLabel(texts['Edit.profile.scene.username.title'], { exact: true });
  const save = button(page, texts['Save.title']);
  await username.fill('elena.pescuieste');
  await loseAnswer(page, 'users');
  await save.click();
  await press(page, texts['OK.title']);
  expect(stored()).toBe('elena.pescuieste');
  await page.context().setOffline(false);
  await username.fill(before);
  await save.click();
  await save.waitFor({ state: 'detached' });
  expect(stored()).toBe(before);
});
