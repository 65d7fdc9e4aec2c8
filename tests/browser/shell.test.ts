import type { Page } from 'playwright-core';
import texts from '@/localization/ro.json';
import { Share } from '@/navigation/Share';
import { introduced } from './support/signedIn';
import { soon } from './support/soon';
import { useSampleApp } from './support/useSampleApp';

const app = useSampleApp();

const FEED = texts['Main.scene.feed.tab.title'];

const tab = (page: Page, title: string) => page.getByRole('tab', { name: title });
const heading = (page: Page, title: string) => page.getByText(title, { exact: true }).last();
const back = (page: Page) =>
  page.getByRole('button', { name: texts['Back.accessibility.label'] }).click();

/** Shares something as the app does; answers the address of the link. */
async function shareLink(type: Share.Type, entityId: string): Promise<string> {
  const data = { [Share.Key.shareType]: type, [Share.Key.entityId]: entityId };
  const body = JSON.stringify({ data });
  const answer = await fetch(`${app.server.url}/l`, { method: 'POST', body });
  const { url } = await answer.json();
  return url;
}

/** Where this user's phone gets its push messages. */
async function tokenOf(userId: string): Promise<string> {
  const tokens = () => app.server.services.records.get(`users/${userId}`)?.tokens;
  await soon(() => expect(tokens()).toEqual([expect.any(String)]));
  return String(tokens());
}

test('a link opens its screen above the tabs, once', async () => {
  const link = await shareLink(Share.Type.catchDetails, 'c1');
  const page = await app.openAs('ana', link);
  await heading(page, texts['Catch.details.scene.title']).waitFor();
  await back(page);
  await tab(page, FEED).waitFor();
  await soon(async () => {
    const kept = await page.evaluate(() => Object.keys(localStorage));
    expect(kept.filter((key) => key.includes('.share.'))).toEqual([]);
  });
});

test('a link that brings somebody to the app waits until the login', async () => {
  const link = await shareLink(Share.Type.fishingSpotDetails, 's1');
  const page = await app.openPage(link, introduced(app.server));
  const press = (title: string) => page.getByRole('button', { name: title, exact: true }).click();
  await press(texts['Authentication.scene.login.title']);
  await page.getByPlaceholder(texts['Login.scene.email.placeholder']).fill('ana@lumaro.test');
  await page.getByPlaceholder(texts['Login.scene.password.placeholder']).fill('parola1');
  await press(texts['Login.scene.login.title']);
  await heading(page, texts['Fishing.spot.details.scene.title']).waitFor();
});

test('a tapped notification opens what it is about, below the comments', async () => {
  const page = await app.openAs('ana');
  await page.evaluate((key) => localStorage.setItem(key, '1'), 'lumaro.push.permission');
  await page.reload();
  const token = await tokenOf('ana');
  const data = { type: 'user_catch_comment', id: 'c1', notificationId: 'n1' };
  app.server.services.push.send(token, { title: 'Ion Popa', body: 'Frumos crap!', data });
  await page.getByText('Frumos crap!').click();
  await heading(page, texts['Comments.scene.title']).waitFor();
  await back(page);
  await heading(page, texts['Catch.details.scene.title']).waitFor();
  await back(page);
  await tab(page, FEED).waitFor();
});

test('an address can name the screen to start with, above the tabs', async () => {
  const address = '/?scene=LocationMapScene&parameters={"location":{"latitude":45,"longitude":25}}';
  const page = await app.openAs('ana', address);
  await heading(page, texts['Location.map.scene.title']).waitFor();
  await back(page);
  await tab(page, FEED).waitFor();
});

test("the browser's back button closes a sheet, then its screen, and then leaves the app", async () => {
  const page = await app.openAs('ana');
  await page.getByRole('button', { name: texts['See.catch.accessibility.label'] }).first().click();
  await heading(page, texts['Catch.details.scene.title']).waitFor();
  await page.getByRole('button', { name: texts['More.accessibility.label'] }).last().click();
  const cancel = page.getByText(texts['Cancel.title'], { exact: true });
  await cancel.waitFor();
  await page.goBack();
  await cancel.waitFor({ state: 'detached' });
  await heading(page, texts['Catch.details.scene.title']).waitFor();
  await page.goBack();
  await tab(page, FEED).click();
  await page.goBack();
  expect(page.url()).toBe('about:blank');
});

test('the tabs stay as they are, whatever comes over them', async () => {
  const page = await app.openAs('ana');
  const list = page.getByRole('list', { name: texts['List.accessibility.label'] });
  const offset = () => list.evaluate(({ scrollTop }) => scrollTop);
  await list.getByText(texts['See.catch.title']).first().waitFor();
  await soon(async () => {
    await list.evaluate((element) => (element.scrollTop = 700));
    expect(await offset()).toBe(700);
  });

  const profile = tab(page, texts['Main.scene.profile.tab.title']);
  await profile.press('Space');
  await page.getByRole('button', { name: texts['Main.scene.add.tab.title'], exact: true }).click();
  await page.getByText(texts['Main.scene.add.post.action.title']).click();
  await heading(page, texts['Add.post.scene.title']).waitFor();
  await back(page);
  expect(await profile.getAttribute('aria-selected')).toBe('true');

  await page.context().setOffline(true);
  const strip = page.getByText(texts['No.internet.connection.title']);
  await strip.waitFor();
  await page.context().setOffline(false);
  await strip.waitFor({ state: 'detached' });

  await tab(page, FEED).click();
  await soon(async () => expect(await offset()).toBe(700));
});
