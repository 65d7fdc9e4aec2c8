/*
 * Checks where the maps of one water and of a county come to rest, and that they don't move
 * against the user's will. Most of it compares a pin's place before and after something happens,
 * once the map has stopped travelling. The server's stall flag holds answers back, which lets a
 * drag fall between a question and its answer. It has to be cleared before a test waits for what
 * was held back.
 */
import type { Page } from 'playwright-core';
import { SceneTag } from '@/core/SceneTag';
import texts from '@/localization/ro.json';
import { waterNamed } from '../../local-backend/sample-world/places';
import { addCatches, olderCatches } from './support/addCatches';
import { button } from './support/button';
import { comesToRest } from './support/comesToRest';
import { dragMap } from './support/dragMap';
import { openSlowly } from './support/openSlowly';
import { pin, placeOf } from './support/pins';
import { sceneAddress } from './support/sceneAddress';
import { soon } from './support/soon';
import { useSampleApp } from './support/useSampleApp';

const app = useSampleApp();
const snagov = waterNamed('Lacul Snagov');
beforeAll(() => addCatches(app.server, snagov, olderCatches));

const { FishingWaterMapScene, FishingWatersMapScene } = SceneTag;
const countyMap = { isPrivate: false, selectedCountyId: snagov.countyIds[0] };
/**
 * This button stands for the whole card: waiting for it means that a card is open, and a count of
 * 0 means that there is none.
 */
const details = (page: Page) => button(page, texts['Details.title']);

// Precision -1 allows a difference of less than 5, so the pin's x may end up between 170 and 180.
test("a catch's own map selects it, also when it comes with a later page", async () => {
  const parameters = { fishingWaterId: snagov.id, catchId: 'older 24', showFishingSpots: false };
  const page = await app.openAs('ana', sceneAddress(FishingWaterMapScene, parameters));
  await details(page).waitFor();
  // The map travels until it lies in the middle.
  await soon(async () => expect((await placeOf(page, 'older 24'))[0]).toBeCloseTo(175, -1));
});

test('a pin at the foot of a small map stays in view above its card', async () => {
  const address = sceneAddress(FishingWaterMapScene, {
    fishingWaterId: waterNamed('Balta Verde').id,
  });
  const page = await app.openAs('ana', address, { viewport: { width: 320, height: 568 } });
  const stand = button(page, /^Pontonul 8,/);
  await stand.click();
  await details(page).waitFor();
  await comesToRest(stand);
  // Without a box the pin's y is NaN, which is less than nothing, so a missing pin fails the test
  // instead of passing it. A missing card gives 0 and fails a visible pin as well.
  const { y = NaN, height = 0 } = (await stand.boundingBox()) ?? {};
  expect(y + height).toBeLessThan((await details(page).boundingBox())?.y ?? 0);
});

test('a map that was dragged while pins arrive stays where it is', async () => {
  const page = await openSlowly(app, 150, FishingWaterMapScene, { fishingWaterId: snagov.id });
  await pin(page, snagov.id).waitFor();
  // Set once the lake's pin is there and before the drag, so that the place is measured while
  // further pins are still missing. Their arrival is then the only thing that could move the map.
  app.server.flags.stall = true;
  await dragMap(page, 60, -80);
  const place = await placeOf(page, snagov.id);
  app.server.flags.stall = false;
  await pin(page, 'older 24').waitFor();
  expect(await placeOf(page, snagov.id)).toEqual(place);
});

// Each row opens a map whose card is still on its way and hands over the page with the stall flag
// set. The test itself lets the answers through after its drag.
test.each([
  [
    'of the catch that the map was opened for',
    async () => {
      const parameters = { fishingWaterId: snagov.id, catchId: 'older 24' };
      const page = await openSlowly(app, 400, FishingWaterMapScene, parameters);
      await pin(page, snagov.id).waitFor();
      // It comes with a later page.
      app.server.flags.stall = true;
      return page;
    },
  ],
  [
    'of a lake that was tapped',
    async () => {
      const page = await app.openAs('ana', sceneAddress(FishingWatersMapScene, countyMap));
      await pin(page, snagov.id).waitFor();
      app.server.flags.stall = true;
      // Forced, so that the click doesn't wait for the pin to be still and uncovered.
      await pin(page, snagov.id).click({ force: true });
      return page;
    },
  ],
])('a card %s leaves the map where the user has moved it', async (_, open) => {
  const page = await open();
  await comesToRest(pin(page, snagov.id));
  // To the map's foot, where the card will cover it.
  const [x = 0, y = 0] = await placeOf(page, snagov.id);
  // The drag is the difference between the goal and the pin's place: a pin at 195, 300 is dragged
  // by -15, 400 and ends up at 180, 700.
  await dragMap(page, 180 - x, 700 - y, { x: 60, y: 250 });
  const place = await placeOf(page, snagov.id);
  // If the card were open already, the drag would have come too late to prove anything.
  expect(await details(page).count()).toBe(0);
  app.server.flags.stall = false;
  await details(page).waitFor();
  await comesToRest(pin(page, snagov.id));
  expect(await placeOf(page, snagov.id)).toEqual(place);
});

test('a double tap on a lake shows all of it, as one tap does', async () => {
  const page = await app.openAs('ana', sceneAddress(FishingWatersMapScene, countyMap));
  const lake = page.getByTestId(`outline ${snagov.id}`);
  await lake.waitFor();
  await comesToRest(lake);
  // Its pin covers the middle.
  const { x = 0, y = 0 } = (await pin(page, snagov.id).boundingBox()) ?? {};
  await page.mouse.dblclick(x + 10, y + 20);
  await details(page).waitFor();
  await soon(async () => {
    const { width = 0, height = 0 } = (await lake.boundingBox()) ?? {};
    // The side that fills its share of the map more counts. A lake 325 wide gives 325 / 390 =
    // 0.83, which is 1 / 1.2; precision 1 allows 0.05 more or less.
    expect(Math.max(width / 390, height / 740)).toBeCloseTo(1 / 1.2, 1);
  });
});

test('a map that is dragged on its way to a lake takes along what lies on it', async () => {
  const page = await app.openAs('ana', sceneAddress(FishingWatersMapScene, countyMap));
  const lake = page.getByTestId(`outline ${snagov.id}`);
  const widthOfLake = async () => (await lake.boundingBox())?.width ?? 0;
  await lake.waitFor();
  await comesToRest(lake);
  await page.clock.install();
  // The page's clock stands still from here on and moves only by runFor, so 200 ms after the click
  // the map is caught on its way, however slow the machine is.
  await page.clock.pauseAt(Date.now() + 60_000);
  await pin(page, snagov.id).click({ force: true });
  await page.clock.runFor(200);
  // The lake's width in the middle of the journey. At the end the ratio to it may differ from 1 by
  // less than 0.5, so the drag has to stop the zooming roughly where it was.
  const onTheWay = await widthOfLake();
  await dragMap(page, 60, -80);
  // Time has to run again, or whatever the map still has to do after the drag would never happen.
  await page.clock.resume();
  await comesToRest(lake);
  // On the way its line was drawn wider.
  expect((await widthOfLake()) / onTheWay).toBeCloseTo(1, 0);
});
