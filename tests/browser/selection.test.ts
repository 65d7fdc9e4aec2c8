import type { Page } from 'playwright-core';
import { SceneTag } from '@/core/SceneTag';
import { SelectionType } from '@/core/SelectionType';
import texts from '@/localization/ro.json';
import { comesToRest } from './support/comesToRest';
import { dragMap } from './support/dragMap';
import { sceneAddress } from './support/sceneAddress';
import { soon } from './support/soon';
import { useSampleApp } from './support/useSampleApp';

/** On the lake, and on dry land 7 km from it. */
const ON_LAKE = { latitude: 44.2467, longitude: 28.6106 };
const LAKE = 'Lacul Siutghiol';
const FAR_AWAY = { latitude: 44.2467, longitude: 28.5 };

const app = useSampleApp();

const regionAt = (place: typeof ON_LAKE) => ({
  ...place,
  latitudeDelta: 0.01,
  longitudeDelta: 0.01,
});

const chooserWith = (parameters: object) => sceneAddress(SceneTag.ChooseLocationScene, parameters);

const open = (address: string) => app.openAs('ana', address);

const option = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
const isChosen = (page: Page, name: string) =>
  page.getByRole('radio', { name, exact: true, checked: true }).waitFor();
const chooseButton = (page: Page) =>
  page.getByRole('button', { name: texts['Choose.title'], exact: true });
const canChoose = (page: Page) =>
  soon(async () => expect(await chooseButton(page).isEnabled()).toBe(true));
const unknown = texts['No.fishing.water.title'];

test('the water at the place is proposed, and the form that asked gets it', async () => {
  const page = await open('/?scene=AddCatchScene');
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation(ON_LAKE);
  await page.getByText(texts['Choose.location.title']).click();
  await isChosen(page, LAKE);
  await page.getByText(texts['Choose.location.scene.recommended.title']).waitFor();
  await chooseButton(page).click();
  await page.getByText(LAKE).waitFor();
  // Opened again, it begins with what was chosen.
  await page.getByText(LAKE).click();
  await isChosen(page, LAKE);
});

test('"Lac/Râu necunoscut" stays chosen when the map is opened again', async () => {
  const page = await open('/?scene=AddCatchScene');
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation(ON_LAKE);
  const place = page.getByRole('button', { name: texts['Location.accessibility.label'] });
  await place.click();
  await isChosen(page, LAKE);
  await option(page, unknown).click();
  await chooseButton(page).click();
  await place.click();
  await option(page, LAKE).waitFor();
  await isChosen(page, unknown);
});

test('only the last place counts, however slowly the others are answered', async () => {
  const page = await open(chooserWith({ location: ON_LAKE, region: regionAt(ON_LAKE) }));
  await isChosen(page, LAKE);
  app.server.flags.delay = 600;
  await dragMap(page, 150, 0);
  await dragMap(page, 150, 0);
  await dragMap(page, -150, 0);
  await dragMap(page, -150, 0);
  expect(await chooseButton(page).isDisabled()).toBe(true);
  await option(page, unknown).click();
  await option(page, LAKE).waitFor();
  // Who has chosen meanwhile keeps the choice.
  await isChosen(page, unknown);
});

test('a position that comes after the first drag changes nothing', async () => {
  const page = await open('/');
  await page.addInitScript(() => {
    const listeners: PositionCallback[] = [];
    navigator.geolocation.getCurrentPosition = (listener) => void listeners.push(listener);
    Object.assign(window, { listeners });
  });
  await page.context().grantPermissions(['geolocation']);
  await page.goto(new URL(chooserWith({}), app.server.url).href);
  await page.getByText(texts['Choose.location.scene.no.selected.location.error']).waitFor();
  await dragMap(page, 0, 100);
  await isChosen(page, unknown);
  await page.evaluate((coords) => {
    // The map wants to know it, too.
    const { listeners } = window as unknown as { listeners: ((position: object) => void)[] };
    for (const listener of listeners) listener({ coords });
  }, ON_LAKE);
  await page.waitForTimeout(300);
  expect(await option(page, LAKE).count()).toBe(0);
});

test("a water that was chosen before stays until the map moves, also to one's own place", async () => {
  const [water] = app.server.services.records.list('fishing_waters', { where: [['name', LAKE]] });
  const place = { location: FAR_AWAY, region: regionAt(FAR_AWAY) };
  const page = await open(chooserWith({ fishingWaterId: water?.fields.uuid, ...place }));
  await isChosen(page, LAKE);
  await canChoose(page);
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: 45.9, longitude: 24.9 });
  await page.getByRole('button', { name: 'Poziția mea' }).click();
  await isChosen(page, unknown);
});

test('without a connection the place can still be chosen, without its water', async () => {
  const page = await open(chooserWith({ location: ON_LAKE, region: regionAt(ON_LAKE) }));
  await isChosen(page, LAKE);
  await page.context().setOffline(true);
  await dragMap(page, 10, 10);
  await page.getByText(texts['Operation.error.no.internet.connection']).first().waitFor();
  expect(await chooseButton(page).isDisabled()).toBe(true);
  await option(page, unknown).click();
  await canChoose(page);
});

test('what is typed above a list that was scrolled arrives whole', async () => {
  const question = { selectionType: SelectionType.single, selectedIds: [] };
  const page = await open(sceneAddress(SceneTag.ChooseSpeciesScene, question));
  await option(page, 'Amur').hover();
  await page.mouse.wheel(0, 300);
  await page.waitForTimeout(200);
  const field = page.getByLabel(texts['Choose.species.scene.placeholder']);
  await field.pressSequentially('salau', { delay: 50 });
  await option(page, 'Șalău').waitFor();
  await soon(async () => expect(await field.inputValue()).toBe('salau'));
});

test.each(['Enter', 'Space'])('%s makes a choice, and the list stays where it is', async (key) => {
  const question = { selectionType: SelectionType.single, selectedIds: [] };
  const page = await open(sceneAddress(SceneTag.ChooseSpeciesScene, question));
  const perch = option(page, 'Biban');
  await perch.waitFor();
  await comesToRest(perch);
  const place = await perch.boundingBox();
  await perch.press(key);
  await isChosen(page, 'Biban');
  await comesToRest(perch);
  expect(await perch.boundingBox()).toEqual(place);
});

test('a list that gets shorter while its rows are measured goes on', async () => {
  const question = { selectionType: SelectionType.single, selectedIds: [] };
  const page = await open(sceneAddress(SceneTag.ChooseSpeciesScene, question));
  const search = (text: string) =>
    page.getByLabel(texts['Choose.species.scene.placeholder']).fill(text);
  await option(page, 'Amur').waitFor();
  await search('crap');
  await option(page, 'Amur').waitFor({ state: 'detached' });
  // Browsers measure a moment after rows were drawn.
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  await search('');
  await option(page, 'Șalău').waitFor();
  await search('salau');
  await option(page, 'Amur').waitFor({ state: 'detached' });
  // Throws what the app does.
  await page.clock.runFor(50);
  expect(await option(page, 'Șalău').isVisible()).toBe(true);
});

test('who leaves while the map still zooms leaves nothing behind that fails', async () => {
  const page = await open(chooserWith({ location: ON_LAKE, region: regionAt(ON_LAKE) }));
  await isChosen(page, LAKE);
  const failures: Error[] = [];
  page.on('pageerror', (error) => failures.push(error));
  await page.mouse.move(195, 300);
  await page.mouse.wheel(0, -300);
  await page.waitForTimeout(100);
  await page.getByRole('button', { name: texts['Back.accessibility.label'], exact: true }).click();
  await page.waitForTimeout(1000);
  expect(failures).toEqual([]);
});

test('a double tap on the way back leaves the form open', async () => {
  const page = await open('/?scene=AddCatchScene');
  await page.getByText(texts['Choose.location.title']).click();
  await chooseButton(page).waitFor();
  await page.getByRole('button', { name: texts['Back.accessibility.label'] }).last().dblclick();
  await chooseButton(page).waitFor({ state: 'detached' });
  expect(await page.getByText(texts['Add.catch.scene.title']).isVisible()).toBe(true);
});
