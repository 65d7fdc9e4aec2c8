/*
 * Tries the map by itself on the gallery's page, without the scenes around it. The page writes
 * what a map last reported into one element, and the tests tap or drag and then read it there. The
 * first three tests share one page, so a moved map stays moved for those that follow. The last
 * opens its own, because there loading has to fail from the start.
 */
import type { Page } from 'playwright-core';
import { dragMap } from './support/dragMap';
import { type OpenedApp, openApp } from './support/openApp';
import { soon } from './support/soon';

let app: OpenedApp;
let page: Page;

beforeAll(async () => {
  app = await openApp();
  page = await app.openPage('/?gallery=maps');
  await page.getByTestId('still').waitFor();
});
afterAll(() => app.close());

const event = () => page.getByTestId('event').innerText();
const tells = (what: string | RegExp) => soon(async () => expect(await event()).toMatch(what));

async function middleOf(sample: string) {
  const place = page.getByTestId(sample);
  // Scrolled first, as the box is measured from the window's edge and taps use the same
  // coordinates.
  await place.scrollIntoViewIfNeeded();
  const box = await place.boundingBox();
  if (!box) throw new Error(`There is no "${sample}".`);
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/** Of the pin: where the map shows the place on which it stands. */
async function pinPosition() {
  const box = await page.getByTestId('pin water').boundingBox();
  return box && [Math.round(box.x), Math.round(box.y)];
}

test('a tap on an outline reports it, and the map moves to its new region', async () => {
  const { x, y } = await middleOf('counties');
  await page.touchscreen.tap(x, y);
  // An outline is reported by a text with a capital letter first. The other reports, such as
  // "moved to", "pin" and "map as a picture", begin with small letters and can't be mistaken for
  // it.
  await tells(/^\p{Lu}/u);
  const first = await event();
  // The county fills the map now.
  await page.touchscreen.tap(x, y);
  expect(await event()).toBe(first);
});

test("the user's moves are reported once and stay, also when the map is drawn again", async () => {
  const { x, y } = await middleOf('water');
  const before = await pinPosition();
  await dragMap(page, -50, 50, { x, y: y + 60 });
  await tells(/^moved to 44\.\d/);
  const after = await pinPosition();
  expect(after).not.toEqual(before);
  await page.getByTestId('pin water').click();
  await tells(/^pin$/);
  // The click on the pin is itself reported, which changes the page around the map; the dragged
  // position has to outlast that.
  expect(await pinPosition()).toEqual(after);
});

test('a map without gestures leaves taps to what is around it', async () => {
  const { x, y } = await middleOf('still');
  await page.touchscreen.tap(x, y);
  await tells(/^map as a picture$/);
});

test.each([
  ['code', /Leaflet.*js/],
  ['ground', /sqlite3/],
])('a map whose %s was out of reach shows once the line is back', async (_, file) => {
  // An empty page comes first, so that the route and the wait for the message are in place before
  // the app loads anything.
  const phone = await app.openPage('about:blank');
  await phone.route(file, (route) => route.abort());
  const isLost = phone.waitForEvent('console', (message) => /^The map/.test(message.text()));
  await phone.goto(new URL('/?gallery=maps', app.server.url).href);
  await isLost;
  await phone.unrouteAll();
  await phone.getByTestId('country').locator('canvas').waitFor();
});
