import { subMinutes } from 'date-fns';
import type { BrowserContextOptions, Page } from 'playwright-core';
import texts from '@/localization/ro.json';
import type { Fields } from '../../local-backend/database/records';
import { personOf } from '../../local-backend/duties/people';
import { button } from './support/button';
import { comesToRest } from './support/comesToRest';
import { dragMap } from './support/dragMap';
import { useSampleApp } from './support/useSampleApp';

const app = useSampleApp();
let snagov: Fields;
beforeAll(() => {
  snagov = waterNamed('Lacul Snagov');
});

function waterNamed(name: string): Fields {
  const [water] = app.server.services.records.list('fishing_waters', { where: [['name', name]] });
  if (!water) throw new Error(`There is no ${name}.`);
  return water.fields;
}

function countyOf({ countyIds }: Fields) {
  return Array.isArray(countyIds) ? countyIds[0] : undefined;
}

async function openMap(
  scene: string,
  parameters: object,
  name = 'ana',
  more?: BrowserContextOptions,
) {
  const address = `/?scene=${scene}&parameters=${encodeURIComponent(JSON.stringify(parameters))}`;
  return app.openAs(name, address, more);
}

/** A catch at Lacul Snagov, so many minutes old. */
async function addCatch(uuid: string, minutes: number, details: Fields = {}) {
  const { records } = app.server.services;
  const createdAt = subMinutes(new Date(), minutes);
  const fields = {
    ...{ uuid, type: 'catch', createdAt, user: personOf(records, 'ana'), fishingWater: snagov },
    ...{ location: snagov.center ?? null, isLocationVisible: true, likeCount: 0, commentCount: 0 },
    ...details,
  };
  records.commit([{ set: `catches/${uuid}`, fields }]);
  await app.server.settle();
}

const pin = (page: Page, id: unknown) => page.getByTestId(`pin ${id}`);

/** Of a pin: it moves with the map. */
async function placeOf(page: Page, id: unknown) {
  const { x = 0, y = 0 } = (await pin(page, id).boundingBox()) ?? {};
  return [Math.round(x), Math.round(y)];
}

test('from the country by a name into a county, by a pin to its lake, and back', async () => {
  const page = await openMap('FishingWatersMapScene', { isPrivate: false });
  await page.getByText(texts['Fishing.waters.map.scene.counties.text']).waitFor();
  await button(page, 'București').click();
  const lake = waterNamed('Lacul Morii');
  await pin(page, lake.uuid).click();
  await button(page, texts['Details.title']).click();
  await page.getByRole('button', { name: texts['Back.accessibility.label'] }).last().click();
  await button(page, texts['Close.accessibility.label']).click();
  expect(await button(page, texts['Details.title']).count()).toBe(0);
  await pin(page, lake.uuid).click();
  await button(page, texts['Details.title']).waitFor();
  await button(page, 'Lacul Morii').first().click();
  expect(await button(page, texts['Details.title']).count()).toBe(0);
  await button(page, 'București').click();
  await page.getByText(texts['Fishing.waters.map.scene.counties.text']).waitFor();
});

test('a lake that is left while it loads leaves nothing behind', async () => {
  const page = await openMap('FishingWatersMapScene', { isPrivate: false });
  await button(page, 'București').click();
  await pin(page, waterNamed('Lacul Morii').uuid).waitFor();
  app.server.flags.delay = 2000;
  await pin(page, waterNamed('Lacul Morii').uuid).click();
  await page.getByRole('progressbar').waitFor();
  await button(page, 'București').first().click();
  await page.getByText(texts['Fishing.waters.map.scene.counties.text']).waitFor();
  expect(await page.getByRole('progressbar').count()).toBe(0);
  await page.waitForTimeout(2200);
  expect(await button(page, texts['Details.title']).count()).toBe(0);
});

test.each([320, 390])(
  'at %i points every county has its name, and none covers another',
  async (width) => {
    const viewport = { width, height: 568 };
    const page = await openMap('FishingWatersMapScene', { isPrivate: false }, 'ana', { viewport });
    const names = page.getByTestId(/^name /);
    await names.first().waitFor();
    await page.waitForTimeout(300);
    const places = await Promise.all((await names.all()).map((name) => name.boundingBox()));
    const boxes = places.filter((box) => box !== null);
    const covered = boxes.filter((one) =>
      boxes.some(
        (other) =>
          other !== one &&
          Math.min(one.x + one.width, other.x + other.width) > Math.max(one.x, other.x) + 2 &&
          Math.min(one.y + one.height, other.y + other.height) > Math.max(one.y, other.y) + 4,
      ),
    );
    expect(boxes).toHaveLength(42);
    expect(covered).toEqual([]);
    await button(page, 'Ilfov').click();
    await pin(page, snagov.uuid).waitFor();
  },
);

test('a hidden catch has a pin for its author alone', async () => {
  await addCatch('hidden', 5, { isLocationVisible: false });
  await addCatch('seen', 6);
  const parameters = { fishingWaterId: snagov.uuid };
  const ana = await openMap('FishingWaterMapScene', parameters);
  await pin(ana, 'hidden').waitFor();
  const ion = await openMap('FishingWaterMapScene', parameters, 'ion');
  await pin(ion, 'seen').waitFor();
  expect(await pin(ion, 'hidden').count()).toBe(0);
  await button(ion, /^Capturi/).click();
  expect(await pin(ion, 'seen').count()).toBe(0);
});

test("a catch's own map selects it, also when it comes with a later page", async () => {
  for (let index = 0; index < 25; index++) await addCatch(`older ${index}`, 30_000_000 + index);
  const page = await openMap('FishingWaterMapScene', {
    fishingWaterId: snagov.uuid,
    catchId: 'older 24',
    showFishingSpots: false,
  });
  await button(page, texts['Details.title']).waitFor();
  // The map travels until it lies in the middle.
  await comesToRest(pin(page, 'older 24'));
  const [x] = await placeOf(page, 'older 24');
  expect(x).toBeCloseTo(175, -1);
});

test('what the user has selected meanwhile stays selected', async () => {
  app.server.flags.delay = 400;
  const page = await openMap('FishingWaterMapScene', {
    fishingWaterId: snagov.uuid,
    catchId: 'older 24',
  });
  const [spot] = app.server.services.records.list(`fishing_waters/${snagov.uuid}/fishing_spots`);
  await pin(page, spot?.fields.uuid).click({ force: true });
  await page.getByText(texts['Fishing.spot.title'], { exact: true }).waitFor();
  await pin(page, 'older 24').waitFor();
  expect(await page.getByText(texts['Fishing.spot.title'], { exact: true }).count()).toBe(1);
});

test('a pin at the foot of a small map stays in view above its card', async () => {
  const { uuid } = waterNamed('Balta Verde');
  const viewport = { width: 320, height: 568 };
  const page = await openMap('FishingWaterMapScene', { fishingWaterId: uuid }, 'ana', { viewport });
  const stand = button(page, /^Pontonul 8,/);
  await stand.click();
  const details = await button(page, texts['Details.title']).boundingBox();
  await comesToRest(stand);
  const { y = 0, height = 0 } = (await stand.boundingBox()) ?? {};
  expect(y + height).toBeLessThan(details?.y ?? 0);
});

test('a map that was dragged while pins arrive stays where it is', async () => {
  app.server.flags.delay = 150;
  const page = await openMap('FishingWaterMapScene', { fishingWaterId: snagov.uuid });
  await pin(page, snagov.uuid).waitFor();
  await dragMap(page, 60, -80);
  const place = await placeOf(page, snagov.uuid);
  await pin(page, 'older 24').waitFor();
  expect(await placeOf(page, snagov.uuid)).toEqual(place);
});

test.each([
  [
    'of the catch that the map was opened for',
    async () => {
      app.server.flags.delay = 400;
      const parameters = { fishingWaterId: snagov.uuid, catchId: 'older 24' };
      const page = await openMap('FishingWaterMapScene', parameters);
      await pin(page, snagov.uuid).waitFor();
      // It comes with a later page.
      app.server.flags.delay = 3000;
      return page;
    },
  ],
  [
    'of a lake that was tapped',
    async () => {
      const parameters = { isPrivate: false, selectedCountyId: countyOf(snagov) };
      const page = await openMap('FishingWatersMapScene', parameters);
      await pin(page, snagov.uuid).waitFor();
      app.server.flags.delay = 3000;
      await pin(page, snagov.uuid).click({ force: true });
      return page;
    },
  ],
])('a card %s leaves the map where the user has moved it', async (_, open) => {
  const page = await open();
  await comesToRest(pin(page, snagov.uuid));
  // To the map's foot, where the card will cover it.
  const [x = 0, y = 0] = await placeOf(page, snagov.uuid);
  await dragMap(page, 180 - x, 700 - y, { x: 60, y: 250 });
  const place = await placeOf(page, snagov.uuid);
  expect(await button(page, texts['Details.title']).count()).toBe(0);
  app.server.flags.delay = 0;
  await button(page, texts['Details.title']).waitFor();
  await comesToRest(pin(page, snagov.uuid));
  expect(await placeOf(page, snagov.uuid)).toEqual(place);
});

test('a double tap on a lake shows all of it, as one tap does', async () => {
  const page = await openMap('FishingWatersMapScene', {
    isPrivate: false,
    selectedCountyId: countyOf(snagov),
  });
  const lake = page.getByTestId(`outline ${snagov.uuid}`);
  await lake.waitFor();
  await comesToRest(lake);
  // Its pin covers the middle.
  const { x = 0, y = 0 } = (await pin(page, snagov.uuid).boundingBox()) ?? {};
  await page.mouse.dblclick(x + 10, y + 20);
  await button(page, texts['Details.title']).waitFor();
  await comesToRest(lake);
  const { width = 0, height = 0 } = (await lake.boundingBox()) ?? {};
  expect(Math.max(width / 390, height / 740)).toBeCloseTo(1 / 1.2, 1);
});

test.each([
  ['the water', (page: Page) => button(page, 'Capturi (0)')],
  ['its catches', (page: Page) => pin(page, snagov.uuid)],
])('where the signal was gone before %s came, the map goes on with it', async (_, first) => {
  app.server.flags.delay = 500;
  const page = await openMap('FishingWaterMapScene', { fishingWaterId: snagov.uuid });
  await first(page).waitFor();
  await page.context().setOffline(true);
  await page.getByText(texts['Operation.error.no.internet.connection']).last().waitFor();
  await page.context().setOffline(false);
  await pin(page, 'older 24').waitFor();
});

test('a county opens again when everything that its map needs is at hand', async () => {
  const page = await openMap('FishingWatersMapScene', {
    isPrivate: false,
    selectedCountyId: countyOf(snagov),
  });
  await pin(page, snagov.uuid).waitFor();
  await page.reload();
  await pin(page, snagov.uuid).waitFor();
});

test('a lake has a card only once there is something to tell of it', async () => {
  const page = await openMap('FishingWatersMapScene', {
    isPrivate: false,
    selectedCountyId: countyOf(snagov),
  });
  await pin(page, snagov.uuid).waitFor();
  app.server.flags.delay = 700;
  await pin(page, snagov.uuid).click({ force: true });
  await pin(page, snagov.uuid).click({ force: true });
  await page.getByRole('progressbar').waitFor();
  expect(await button(page, texts['Details.title']).count()).toBe(0);
  await button(page, texts['Details.title']).waitFor();
});

test('a lake that was tapped without a connection tells of itself with it', async () => {
  const page = await openMap('FishingWatersMapScene', {
    isPrivate: false,
    selectedCountyId: countyOf(snagov),
  });
  await pin(page, snagov.uuid).waitFor();
  await page.context().setOffline(true);
  await pin(page, snagov.uuid).click({ force: true });
  await page.getByText(texts['Operation.error.no.internet.connection']).last().waitFor();
  await page.context().setOffline(false);
  await button(page, texts['Details.title']).waitFor();
});
