import { randomUUID } from 'node:crypto';
import type { Locator, Page } from 'playwright-core';
import { OwnerType } from '@/core/OwnerType';
import { SceneTag } from '@/core/SceneTag';
import texts from '@/localization/ro.json';
import type { Fields } from '../../local-backend/database/records';
import { personOf } from '../../local-backend/duties/people';
import { button } from './support/button';
import { sceneAddress } from './support/sceneAddress';
import { useSampleApp } from './support/useSampleApp';

const app = useSampleApp();

const card = (page: Page, text: string) => page.getByRole('cell').filter({ hasText: text });
const pins = (page: Page) => page.locator('.leaflet-marker-pane > *').count();

/** Ion's. */
function publish(fields: Fields) {
  const { records } = app.server.services;
  const uuid = randomUUID();
  const catchFields = {
    uuid,
    type: 'catch',
    createdAt: new Date(),
    capturedAt: new Date(),
    user: personOf(records, 'ion'),
    isPersonalRecord: false,
    isLocationVisible: true,
    location: { latitude: 44.72, longitude: 26.17 },
    likeCount: 0,
    commentCount: 0,
    ...fields,
  };
  records.commit([{ set: `catches/${uuid}`, fields: catchFields }]);
  const change = (changes: Fields) => records.commit([{ update: `catches/${uuid}`, changes }]);
  return { address: sceneAddress(SceneTag.CatchDetailsScene, { catchId: uuid }), change, uuid };
}

test('what its author edits shows at once, and the map stays where it is', async () => {
  const { address, change } = publish({ description: 'Clean la muscă.', weight: 1.5 });
  const page = await app.openAs('ana', address);
  await page.getByText('1,50 kg').waitFor();
  const map = await page.locator('.leaflet-container').elementHandle();

  change({ weight: null, isPersonalRecord: true, images: [{ uuid: 'photo' }] });
  await page.getByText(texts['Record.title']).last().waitFor();
  await page.getByText('1,50 kg').waitFor({ state: 'detached' });
  expect(await map?.evaluate((element) => element.isConnected)).toBe(true);
});

test('a catch is a day old after 24 hours, also when the clocks went back meanwhile', async () => {
  const { address } = publish({ createdAt: new Date('2026-10-24T12:00:00Z') });
  const page = await app.openAs('ana');
  await page.clock.install({ time: new Date('2026-10-25T12:10:00Z') });
  await page.goto(new URL(address, app.server.url).href);
  await page.getByText('Acum o zi', { exact: true }).waitFor();
});

test('a secret place shows to its author only', async () => {
  const { address } = publish({ description: 'Locul meu.', isLocationVisible: false });
  for (const [name, pinCount] of [
    ['ion', 1],
    ['ana', 0],
  ] as const) {
    const page = await app.openAs(name, address);
    await page.getByText(texts['Secret.location.title']).waitFor();
    // The ground, which comes after the pins.
    await page.locator('.leaflet-container canvas').first().waitFor();
    expect(await pins(page)).toBe(pinCount);
    await page.context().close();
  }
});

test('a heart is right on the page, also when another phone has changed it', async () => {
  publish({ description: 'De pe două telefoane.' });
  const list = sceneAddress(SceneTag.CatchesScene, { id: 'ion', type: OwnerType.user });
  const phones = await Promise.all([app.openAs('ana', list), app.openAs('ana', list)]);
  const [one, other] = phones.map((phone) => card(phone, 'De pe două telefoane.'));
  if (!one || !other) return;
  const like = (place: Locator) => button(place, texts['Like.accessibility.label']);
  await Promise.all([like(one).waitFor(), like(other).waitFor()]);
  await like(one).click();
  await other.getByText(texts['Catch.details.one.like.text']).waitFor();
  expect(await like(other).getAttribute('aria-selected')).toBe('false');

  await button(other, texts['See.catch.accessibility.label']).click();
  const red = `[aria-label="${texts['Like.accessibility.label']}"][aria-selected=true]`;
  // On the page and in the list below it.
  await phones[1]?.locator(red).nth(1).waitFor();
});

test('a catch deleted from its page is gone from the lists, also from those of others', async () => {
  const { address, uuid } = publish({ description: 'De șters.' });
  const others = await app.openAs(
    'ana',
    sceneAddress(SceneTag.CatchesScene, { id: 'ion', type: OwnerType.user }),
  );
  await card(others, 'De șters.').waitFor();

  const page = await app.openAs('ion', address);
  await page.getByText(texts['Capture.moment.title']).waitFor();
  await button(page, texts['More.accessibility.label']).first().click();
  await button(page, texts['Delete.title']).click();
  await button(page, texts['Yes.title']).click();
  await page.getByText(texts['Capture.moment.title']).waitFor({ state: 'detached' });
  await card(others, 'De șters.').waitFor({ state: 'detached' });
  expect(app.server.services.records.get(`catches/${uuid}`)).toBeNull();
});
