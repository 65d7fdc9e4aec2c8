/*
 * Tests the tab of waters, their search and a single water's page against one server that the
 * whole file shares. Each test opens its own page, sets place, permission, delay or connection
 * where it needs to, taps through the screen and waits for the topmost card or a text. Two of them
 * write straight into the server's records, and these changes stay for the tests that follow:
 * Lacul Siutghiol keeps its raised rating, Balta Verde its round-the-clock hours. New tests can't
 * count on the sample world's values there.
 */
import type { Page } from 'playwright-core';
import { SceneTag } from '@/core/SceneTag';
import texts from '@/localization/ro.json';
import { waterNamed } from '../../local-backend/sample-world/places';
import { button } from './support/button';
import { sceneAddress } from './support/sceneAddress';
import { soon } from './support/soon';
import { useSampleApp } from './support/useSampleApp';

const app = useSampleApp();

const siutghiol = waterNamed('Lacul Siutghiol');
const snagov = waterNamed('Lacul Snagov');

const cards = (page: Page) => page.getByRole('cell');
const option = (page: Page, name: string | RegExp) => page.getByRole('radio', { name });

const publicTab = texts['Fishing.waters.scene.public.fishing.waters.tab.title'];
const privateTab = texts['Fishing.waters.scene.private.fishing.waters.tab.title'];
const noItems = texts['Fishing.waters.scene.no.items.text'];
const closest = texts['Fishing.waters.scene.closest.sort.title'];

/** The second tab of somebody at that place, or of somebody who doesn't tell where that is. */
async function openWaters(geolocation?: typeof snagov.center): Promise<Page> {
  // Undefined without a place, so openAs falls back to its empty options and no permission is
  // granted.
  const place = geolocation && { geolocation, permissions: ['geolocation'] };
  const page = await app.openAs('ana', '/', place);
  await page.getByRole('tab', { name: texts['Main.scene.fishing.waters.tab.title'] }).click();
  return page;
}

/** Cards are reused: their order on the screen isn't that of the elements. */
async function waitForFirst(page: Page, name: string) {
  const topmost = () =>
    cards(page).evaluateAll((all) => {
      const placed = all.map((card) => ({ card, y: card.getBoundingClientRect().y }));
      // Cards at or above the top edge are left out: of the heights -500, 900 and 120 the last one
      // wins.
      const [first] = placed.filter(({ y }) => y > 0).sort((one, other) => one.y - other.y);
      return first?.card.textContent;
    });
  // Compares only the beginning of the card, 18 characters for "Lacul Snagov (lac)". Without cards
  // the text is undefined, which fails and is tried again.
  await soon(async () => expect((await topmost())?.slice(0, name.length)).toBe(name));
}

test('private waters are narrowed down by county, public ones by distance, rating and county', async () => {
  const { records } = app.server.services;
  // Better than any other.
  records.commit([{ update: `fishing_waters/${siutghiol.id}`, changes: { rating: 5.1 } }]);
  const page = await openWaters(snagov.center);
  await option(page, /^Olt/).click();
  await waitForFirst(page, 'Balta Valea Morii');

  await button(page, publicTab).click();
  await waitForFirst(page, 'Lacul Snagov (lac)');
  await button(page, closest).click();
  await option(page, texts['Sort.fishing.waters.scene.rating.title']).click();
  await waitForFirst(page, 'Lacul Siutghiol (lac)');

  await button(page, texts['Fishing.waters.scene.all.filter.title']).click();
  await page.getByLabel(texts['Choose.counties.scene.placeholder']).fill('tulcea');
  await option(page, 'Tulcea').click();
  await button(page, texts['Choose.title']).click();
  await waitForFirst(page, 'Complexul Razim-Sinoe (lac)');
  // Each tab keeps its own filter, so Olt is still chosen here though Tulcea was chosen there.
  await button(page, privateTab).click();
  await waitForFirst(page, 'Balta Valea Morii');
});

test('the selected county is still in view after a look at the public waters', async () => {
  const page = await openWaters();
  const county = option(page, /^Iași/);
  await county.click();
  await button(page, publicTab).click();
  await county.waitFor({ state: 'hidden' });
  await button(page, privateTab).click();
  // While the county isn't shown its box is null, and undefined fails the comparison until it is
  // back; then its left edge has to lie within 390 points.
  await soon(async () => expect((await county.boundingBox())?.x).toBeLessThan(390));
});

test('without a position nobody is told that there are no waters; who allows it later comes back to the closest', async () => {
  const page = await openWaters();
  await button(page, publicTab).click();
  const banner = page.getByText(texts['Fishing.waters.scene.location.banner.title']);
  await banner.waitFor();
  // While the list loads the text is missing anyway, so the count below tells something only after
  // the spinner is gone.
  await page.getByRole('progressbar').waitFor({ state: 'detached' });
  expect(await page.getByText(noItems).count()).toBe(0);

  await page.context().setGeolocation(siutghiol.center);
  await page.context().grantPermissions(['geolocation']);
  // The page has stayed in front all the time, so the event that marks a return is sent by hand,
  // once place and permission are set.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await waitForFirst(page, 'Lacul Siutghiol (lac)');
  await banner.waitFor({ state: 'detached' });
});

test('while the position is looked for, nobody is told that there is none', async () => {
  const page = await openWaters();
  // Holds each request for the position open until the page gets a "found" event. It has to be in
  // place before the public tab asks, and the event must come after the question, or nobody hears
  // it.
  await page.evaluate((coords) => {
    const answer = (found: PositionCallback) => {
      const tell = () => found({ coords } as GeolocationPosition);
      window.addEventListener('found', tell, { once: true });
    };
    navigator.geolocation.getCurrentPosition = answer;
  }, snagov.center);
  await button(page, publicTab).click();
  await page.getByRole('progressbar').first().waitFor();
  expect(await page.getByText(noItems).count()).toBe(0);
  expect(await button(page, texts['Settings.title']).count()).toBe(0);
  await page.evaluate(() => window.dispatchEvent(new Event('found')));
  await waitForFirst(page, 'Lacul Snagov (lac)');
});

test('on a slow line the last choice counts', async () => {
  const page = await openWaters(snagov.center);
  await option(page, /^Olt/).waitFor();
  // Slows only what the taps ask for, so that answers can arrive after a later choice.
  app.server.flags.delay = 400;
  await option(page, /^Ilfov/).click();
  await option(page, /^Olt/).click();
  await button(page, publicTab).click();
  await button(page, privateTab).click();
  await waitForFirst(page, 'Balta Valea Morii');
  // Leaves time for an answer that was overtaken to arrive; if it changed the list, the one card
  // of Olt would no longer stand alone.
  await page.waitForTimeout(1000);
  expect(await cards(page).count()).toBe(1);
});

test('waters are found by whole words, with and without diacritics, but not by signs', async () => {
  const page = await app.openAs('ana', '/?scene=SearchFishingWatersScene');
  const field = page.getByLabel(texts['Search.fishing.waters.scene.input.placeholder']);
  const row = (name: string) => button(page, name);
  const search = async (text: string) => {
    await field.fill(text);
    await field.press('Enter');
  };
  await search('caldarusani');
  await row('Lacul Căldărușani').waitFor();
  // Two hundred others are lakes, too.
  await search('Lacul Vidraru');
  await row('Lacul Vidraru').waitFor();
  await search('?!');
  await page.getByText(texts['Search.fishing.waters.scene.no.results.text']).waitFor();

  // What is typed on belongs to the next search.
  app.server.flags.delay = 300;
  await search('Snagov');
  // No Enter follows, so the answer for "Snagov" still has to show although the field says more.
  await field.fill('Snagov și ceva');
  await row('Lacul Snagov').waitFor();
  // It stands where the spinner was.
  await page.getByText(texts['Search.fishing.waters.scene.no.more.items.text']).waitFor();
  await row('Lacul Snagov').click();
  await page.getByText(texts['Map.directions.title']).waitFor();
});

describe("a water's page", () => {
  // Worked out while the tests are collected, before the app has started, so app.server can't be
  // read here.
  const { id } = waterNamed('Balta Verde');
  const path = `fishing_waters/${id}`;
  const address = sceneAddress(SceneTag.FishingWaterDetailsScene, { fishingWaterId: id });
  const open = (name: string) => app.openAs(name, address);

  test('follows what changes, and keeps its map', async () => {
    const page = await open('ana');
    const { records } = app.server.services;
    const schedule = records.get(path)?.schedule;
    const hours = texts['Fishing.water.details.scene.schedule.title'];
    await page.getByRole('button', { name: new RegExp(`^${hours}, `) }).waitFor();
    // Taken once the page has its hours. The same element must still be in the document after the
    // change; a map built anew would leave this one disconnected.
    const map = await page.locator('.leaflet-container').elementHandle();
    records.commit([
      { update: path, changes: { schedule: { ...Object(schedule), isNonstop: true } } },
    ]);
    await page.getByText(texts['Nonstop.title']).waitFor();
    expect(await map?.evaluate((element) => element.isConnected)).toBe(true);
  });

  test('can be followed and left, and says so when that fails', async () => {
    const page = await open('elena');
    const { records } = app.server.services;
    const follow = button(page, texts['Follow.title']);
    const unfollow = button(page, texts['Unfollow.title']);
    // Elena may already follow this water. Either button shows that the answer has come, and only
    // then can isVisible, which doesn't wait, be relied on.
    await follow.or(unfollow).waitFor();
    const leave = async () => {
      await unfollow.click();
      await button(page, texts['Yes.title']).click();
    };
    if (await unfollow.isVisible()) await leave();

    await follow.click();
    await unfollow.waitFor();
    expect(records.get(`${path}/followers/elena`)).not.toBeNull();
    await page.context().setOffline(true);
    // Fails without a connection, and the button to unfollow must then be there again, since the
    // next try taps it.
    await leave();
    await page.getByText(texts['Operation.error.no.internet.connection']).waitFor();
    await button(page, texts['OK.title']).click();
    await page.context().setOffline(false);
    await leave();
    await follow.waitFor();
    expect(records.get(`${path}/followers/elena`)).toBeNull();
  });

  test('opens on another phone from the link that is shared', async () => {
    const page = await open('ana');
    // The wait starts before the tap, as the answer could otherwise be missed; its url is what the
    // other phone opens.
    const answer = page.waitForResponse((response) => response.url().endsWith('/l'));
    await button(page, texts['Share.title']).click();
    const { url } = await (await answer).json();
    const other = await app.openAs('elena', url);
    await button(other, texts['Request.appointment.title']).waitFor();
  });

  test('leads there, and to those who keep the directory', async () => {
    const page = await open('ana');
    // Listens on the whole context, so a request made by a new tab counts, too. Only the start of
    // the latitude is compared.
    const directions = page
      .context()
      .waitForEvent('request', (request) => request.url().includes('destination=44.'));
    await page.getByText(texts['Map.directions.title']).click();
    await directions;

    await button(page, texts['More.accessibility.label']).first().click();
    expect(await button(page, texts['Claim.title']).count()).toBe(0);
    await button(page, texts['Suggest.title']).click();
    await page.getByText('Sugestie pentru Balta Verde').waitFor();
  });
});
