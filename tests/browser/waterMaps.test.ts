/*
 * Drives the maps of all waters and of a single lake as a user would, by taps on names and pins,
 * on a good, slow, stalled or lost connection. The tests share one server, to which older catches
 * at Lacul Snagov are added first, while each test opens pages of its own. Delay and stall are
 * switched on the server's flags in the middle of a test and set back after it by the shared hook,
 * so a test may end while answers are still slow.
 */
import type { Page } from 'playwright-core';
import { SceneTag } from '@/core/SceneTag';
import texts from '@/localization/ro.json';
import { waterNamed } from '../../local-backend/sample-world/places';
import { addCatches, olderCatches } from './support/addCatches';
import { button } from './support/button';
import { openSlowly } from './support/openSlowly';
import { pin } from './support/pins';
import { sceneAddress } from './support/sceneAddress';
import { soon } from './support/soon';
import { useSampleApp } from './support/useSampleApp';

const app = useSampleApp();
const snagov = waterNamed('Lacul Snagov');
const lake = waterNamed('Lacul Morii');
// Needs the running server, so the hook that useSampleApp registers must have started it.
beforeAll(() => addCatches(app.server, snagov, olderCatches));

const { FishingWaterMapScene, FishingWatersMapScene } = SceneTag;
const countryMap = sceneAddress(FishingWatersMapScene, { isPrivate: false });
const countyMap = sceneAddress(FishingWatersMapScene, {
  isPrivate: false,
  selectedCountyId: snagov.countyIds[0],
});
const snagovMap = { fishingWaterId: snagov.id };

const details = (page: Page) => button(page, texts['Details.title']);
/**
 * Also true when no card has ever been there, so it means something only after one was shown.
 */
const isClosed = (page: Page) => details(page).waitFor({ state: 'detached' });
const showsCountry = (page: Page) =>
  page.getByText(texts['Fishing.waters.map.scene.counties.text']).waitFor();

test('from the country by a name into a county, by a pin to its lake, and back', async () => {
  const page = await app.openAs('ana', countryMap);
  await showsCountry(page);
  await button(page, 'București').click();
  await pin(page, lake.id).click();
  await details(page).click();
  await page.getByRole('button', { name: texts['Back.accessibility.label'] }).last().click();
  await button(page, texts['Close.accessibility.label']).click();
  await isClosed(page);
  await pin(page, lake.id).click();
  await details(page).waitFor();
  await button(page, 'Lacul Morii').first().click();
  await isClosed(page);
  await button(page, 'București').click();
  await showsCountry(page);
});

test('a lake that is left while it loads leaves nothing behind', async () => {
  const page = await app.openAs('ana', countryMap);
  await button(page, 'București').click();
  await pin(page, lake.id).waitFor();
  // Held back only once the pins are there, so that the lake's own answer is what is left waiting.
  app.server.flags.stall = true;
  await pin(page, lake.id).click();
  const spinner = page.getByRole('progressbar');
  await spinner.waitFor();
  await button(page, 'București').first().click();
  await showsCountry(page);
  await spinner.waitFor({ state: 'detached' });
  app.server.flags.stall = false;
  // Nothing tells that a card will not come, so the late answer gets half a second to show one.
  await page.waitForTimeout(500);
  expect(await details(page).count()).toBe(0);
});

test.each([320, 390])(
  'at %i points every county has its name, and none covers another',
  async (width) => {
    const page = await app.openAs('ana', countryMap, { viewport: { width, height: 568 } });
    await soon(async () => {
      const boxes = await page
        .getByTestId(/^name /)
        .evaluateAll((names) => names.map((name) => name.getBoundingClientRect().toJSON()));
      // Names may overlap by up to 2 points across or 4 down. If one ends at 60 and the next
      // begins at 57, 60 is over 59, so they cover each other if they also share more than 4
      // points of height.
      const covered = boxes.filter((one) =>
        boxes.some(
          (other) =>
            other !== one &&
            Math.min(one.right, other.right) > Math.max(one.x, other.x) + 2 &&
            Math.min(one.bottom, other.bottom) > Math.max(one.y, other.y) + 4,
        ),
      );
      // Comes first, since before a name is drawn the list of covered ones is empty, too.
      expect(boxes).toHaveLength(42);
      expect(covered).toEqual([]);
    });
    await button(page, 'Ilfov').click();
    await pin(page, snagov.id).waitFor();
  },
);

test('a hidden catch has a pin for its author alone', async () => {
  await addCatches(app.server, snagov, [
    { uuid: 'hidden', minutesAgo: 5, isLocationVisible: false },
    { uuid: 'seen', minutesAgo: 6 },
  ]);
  const address = sceneAddress(FishingWaterMapScene, snagovMap);
  const [ana, ion] = [await app.openAs('ana', address), await app.openAs('ion', address)];
  await pin(ana, 'hidden').waitFor();
  await pin(ion, 'seen').waitFor();
  // Counted only after the other catch has its pin: before that, zero could mean that none had
  // come.
  expect(await pin(ion, 'hidden').count()).toBe(0);
  await button(ion, /^Capturi/).click();
  await pin(ion, 'seen').waitFor({ state: 'detached' });
});

test('what the user has selected meanwhile stays selected', async () => {
  const [spot] = app.server.services.records.list(`fishing_waters/${snagov.id}/fishing_spots`);
  const parameters = { ...snagovMap, catchId: 'older 24' };
  const page = await openSlowly(app, 400, FishingWaterMapScene, parameters);
  // Forced: Playwright would otherwise wait while anything covers the pin's middle.
  await pin(page, spot?.id).click({ force: true });
  const card = page.getByText(texts['Fishing.spot.title'], { exact: true });
  await card.waitFor();
  // The catch from the address arrives after the tap and must not take the card's place.
  await pin(page, 'older 24').waitFor();
  expect(await card.count()).toBe(1);
});

// Functions, since the table is made before there is a page; each finds what shows just before the
// missing part comes.
test.each([
  ['the water', (page: Page) => button(page, 'Capturi (0)')],
  ['its catches', (page: Page) => pin(page, snagov.id)],
])('where the signal was gone before %s came, the map goes on with it', async (_, first) => {
  const page = await openSlowly(app, 500, FishingWaterMapScene, snagovMap);
  await first(page).waitFor();
  await page.context().setOffline(true);
  await page.getByText(texts['Operation.error.no.internet.connection']).last().waitFor();
  // Still offline here, so what is asked again later is answered without the delay.
  app.server.flags.delay = 0;
  await page.context().setOffline(false);
  await pin(page, 'older 24').waitFor();
});

test('a county opens again when everything that its map needs is at hand', async () => {
  const page = await app.openAs('ana', countyMap);
  await pin(page, snagov.id).waitFor();
  await page.reload();
  await pin(page, snagov.id).waitFor();
});

test('a lake has a card only once there is something to tell of it', async () => {
  const page = await app.openAs('ana', countyMap);
  await pin(page, snagov.id).waitFor();
  app.server.flags.stall = true;
  await pin(page, snagov.id).click({ force: true });
  await pin(page, snagov.id).click({ force: true });
  await page.getByRole('progressbar').waitFor();
  // Neither of the two taps may bring an empty card while the answer is held back.
  expect(await details(page).count()).toBe(0);
  app.server.flags.stall = false;
  await details(page).waitFor();
});

test('a lake that was tapped without a connection tells of itself with it', async () => {
  const page = await app.openAs('ana', countyMap);
  await pin(page, snagov.id).waitFor();
  await page.context().setOffline(true);
  await pin(page, snagov.id).click({ force: true });
  await page.getByText(texts['Operation.error.no.internet.connection']).last().waitFor();
  // No second tap follows: the card has to come from the one made offline.
  await page.context().setOffline(false);
  await details(page).waitFor();
  // The picture of a selected pin wasn't there yet.
  const picture = pin(page, snagov.id).locator('img');
  // Zero until the picture has loaded, and also when it failed to.
  const width = () => picture.evaluate((image: HTMLImageElement) => image.naturalWidth);
  await soon(async () => expect(await width()).toBeGreaterThan(0));
});
