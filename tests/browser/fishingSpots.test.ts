/*
 * Compares what pages show of fishing spots with the records that are kept of them. Spots are
 * planted with `publish` or entered through the app's own form, and are then looked at as their
 * author and as somebody else. `app.server.settle()` comes before readings that rest on what the
 * server derives from a spot, such as its copy under the author. The pages stay open while records
 * change, so most updates have to arrive without a reload.
 */
import { randomUUID } from 'node:crypto';
import type { Page } from 'playwright-core';
import { OwnerType } from '@/core/OwnerType';
import { SceneTag } from '@/core/SceneTag';
import texts from '@/localization/ro.json';
import type { Fields } from '../../local-backend/database/records';
import { personOf } from '../../local-backend/duties/people';
import { button } from './support/button';
import { sceneAddress } from './support/sceneAddress';
import { signedIn } from './support/signedIn';
import { soon } from './support/soon';
import { takenPhoto } from './support/takenPhoto';
import { useSampleApp } from './support/useSampleApp';

const app = useSampleApp();

const saveButton = (page: Page) => button(page, texts['Save.title']);
/**
 * Counts the direct children of Leaflet's marker pane, one for each marker, whatever they are made
 * of inside.
 */
const pins = (page: Page) => page.locator('.leaflet-marker-pane > *').count();

function waterNamed(name: string) {
  const [water] = app.server.services.records.list('fishing_waters', { where: [['name', name]] });
  // Fails at once with the name, instead of later with an undefined water in some unrelated check.
  if (!water) throw new Error(`There is no ${name}.`);
  return water;
}

/** Ion's, on the bank of Snagov. */
function publish(fields: Fields) {
  const { records } = app.server.services;
  const uuid = randomUUID();
  const path = `fishing_spots/${uuid}`;
  // `fields` is spread last and wins over the defaults: `isLocationVisible: false` makes a secret
  // spot, and a `createdAt` of its own places it in a list.
  const spot = {
    uuid,
    createdAt: new Date(),
    user: personOf(records, 'ion'),
    location: { latitude: 44.74605, longitude: 26.19732 },
    isLocationVisible: true,
    ...fields,
  };
  records.commit([{ set: path, fields: spot }]);
  const change = (changes: Fields) => records.commit([{ update: path, changes }]);
  return {
    uuid,
    path,
    change,
    address: sceneAddress(SceneTag.FishingSpotDetailsScene, { fishingSpotId: uuid }),
  };
}

test('a spot at a private pond is saved with its water, and its place stays secret', async () => {
  const pond = waterNamed('Balta Verde');
  const { records } = app.server.services;
  const page = await app.openAs('ana', sceneAddress(SceneTag.AddFishingSpotScene));
  await page
    .getByRole('textbox', { name: texts['Add.fishing.spot.scene.name.title'] })
    .fill('Sub plop');

  app.server.flags.delay = 700;
  await button(page, texts['Add.image.title']).first().click();
  // The waiting starts before the click; a chooser that opened earlier than that would go
  // unnoticed.
  const chooser = page.waitForEvent('filechooser');
  await button(page, texts['Photo.library.title']).click();
  // The test enters neither a place nor a water by hand. Both have to come from the coordinates
  // that the photo carries.
  await (await chooser).setFiles([await takenPhoto({ latitude: 44.62041, longitude: 26.0624 })]);
  await page.getByText(texts['Camera.title']).waitFor({ state: 'hidden' });
  await saveButton(page).click();

  await page.getByText(texts['Experience.share.fishing.spot.alert.message']).waitFor();
  const [spot] = records.list('fishing_spots', { where: [['name', 'Sub plop']] });
  // The spot is hidden although nothing in the form was switched off: the private water decides
  // it.
  expect(spot?.fields).toMatchObject({
    fishingWater: { uuid: pond.id, isPrivate: true },
    isLocationVisible: false,
  });
  await app.server.settle();
  expect(records.get(`users/ana/fishing_spots/${spot?.id}`)).not.toBeNull();
  // The author's own list has the spot, but the pond's must not, as that would tell others about
  // it.
  expect(records.get(`${pond.path}/fishing_spots/${spot?.id}`)).toBeNull();
});

test('others see the lake of a secret place, also on its map; the author sees the place', async () => {
  const fishingWater = waterNamed('Lacul Snagov').fields;
  const secret = publish({ name: 'Locul meu', isLocationVisible: false, fishingWater });
  const shared = publish({ name: 'Locul tuturor', fishingWater });
  await app.server.settle();
  // One number serves three checks: the pin on the page, the button for directions and the secret
  // pin on the large map. Ion, the author, has one of each; Ana has none.
  for (const [name, count] of [
    ['ion', 1],
    ['ana', 0],
  ] as const) {
    const page = await app.openAs(name, secret.address);
    await page.getByText(texts['Secret.location.title']).waitFor();
    // The outline of the lake is a path in Leaflet's overlay pane, and both people get to see it.
    await page.locator('.leaflet-overlay-pane path').first().waitFor();
    const directions = button(page, texts['Map.directions.title']);
    await soon(async () =>
      expect([await pins(page), await directions.count()]).toEqual([count, count]),
    );

    await page.getByText(texts['Secret.location.title']).click();
    // Everybody may see the shared spot, so its pin proves that the map has its spots. Only after
    // that does a missing secret pin mean something.
    await page.getByTestId(`pin ${shared.uuid}`).waitFor({ state: 'attached' });
    await soon(async () =>
      expect(await page.getByTestId(`pin ${secret.uuid}`).count()).toBe(count),
    );
    await page.context().close();
  }
});

test('a page follows its spot: another name, the first review and its end', async () => {
  const { uuid, address, change } = publish({ name: 'Malul vechi' });
  const { records } = app.server.services;
  const page = await app.openAs('ana', address);
  await page.getByText('Malul vechi').waitFor();
  // A handle stays with this very element, while a locator would also find a map drawn in its
  // place. At the end `isConnected` thus tells that the map was never replaced by the updates.
  const map = await page.locator('.leaflet-container').elementHandle();

  change({ name: 'Malul nou' });
  await page.getByText('Malul nou').waitFor();

  const review = {
    uuid: 'first',
    createdAt: new Date(),
    text: 'Mușcă bine.',
    rating: 4,
    user: personOf(records, 'ana'),
    fishingSpot: { uuid },
  };
  records.commit([{ set: 'reviews/first', fields: review }]);
  await page.getByText('Mușcă bine.').waitFor();
  // The average with a decimal comma, then the number of reviews: a single one of 4 gives '4,0
  // (1)'.
  await page.getByText('4,0 (1)').waitFor();
  records.commit([{ delete: 'reviews/first' }]);
  await page.getByText('Mușcă bine.').waitFor({ state: 'detached' });
  expect(await map?.evaluate((element) => element.isConnected)).toBe(true);
});

test('when all spots that were loaded are deleted, the older ones show', async () => {
  const { records } = app.server.services;
  const own = records.list('users/ion/fishing_spots', { orderBy: [['createdAt', 'desc']] });
  // Without Ion's earlier spots, the list holds nothing but the eleven made next.
  records.commit(own.map(({ id }) => ({ delete: `fishing_spots/${id}` })));
  // Months count from zero, so 'Locul 0' is of 1 January and 'Locul 10' of 11 January, which puts
  // the latter first.
  const spots = Array.from({ length: 11 }, (_, index) =>
    publish({ name: `Locul ${index}`, createdAt: new Date(2026, 0, 1 + index) }),
  );
  await app.server.settle();
  const options = await signedIn(app.server, 'ion@lumaro.test');
  const page = await app.openPage(sceneAddress(SceneTag.MyFishingSpotsScene), {
    ...options,
    // So low that the list needn't ask for its second page.
    viewport: { width: 390, height: 320 },
  });
  await page.getByText('Locul 10').waitFor();
  await button(page, texts['More.accessibility.label']).first().click();
  await button(page, texts['Delete.title']).click();
  await button(page, texts['Yes.title']).click();
  await page.getByText('Locul 10').waitFor({ state: 'detached' });
  // These are 'Locul 1' to 'Locul 9'. With 'Locul 10' deleted by hand, only 'Locul 0' remains, and
  // the emptied list has to fetch it without any scrolling.
  records.commit(spots.slice(1, 10).map(({ path }) => ({ delete: path })));
  await page.getByText('Locul 0').waitFor();
});

test('a spot is edited from the list, and others see it there', async () => {
  const { uuid, path } = publish({ name: 'Fără poveste', images: [{ uuid: 'photo' }] });
  await app.server.settle();
  // Ana's list is open before the edit, so the new name has to reach a page that already shows the
  // old one.
  const others = await app.openAs(
    'ana',
    sceneAddress(SceneTag.FishingSpotsScene, { id: 'ion', type: OwnerType.user }),
  );
  await others.getByText('Fără poveste').waitFor();
  const page = await app.openAs(
    'ion',
    sceneAddress(SceneTag.EditFishingSpotScene, { fishingSpotId: uuid }),
  );
  const name = page.getByRole('textbox', { name: texts['Edit.fishing.spot.scene.name.title'] });
  await name.fill('Cu poveste');
  await saveButton(page).click();
  await saveButton(page).waitFor({ state: 'detached' });
  await others.getByText('Cu poveste').waitFor();
  // Only the name was edited; the form must not lose the picture or the visibility when it saves.
  expect(app.server.services.records.get(path)).toMatchObject({
    images: [{ uuid: 'photo' }],
    isLocationVisible: true,
  });
});
