import { parse } from 'exifr';
import type { Page } from 'playwright-core';
import texts from '@/localization/ro.json';
import { button } from './support/button';
import { soon } from './support/soon';
import { takenPhoto } from './support/takenPhoto';
import { useSampleApp } from './support/useSampleApp';

const app = useSampleApp();

const siutghiol = { latitude: 44.2467, longitude: 28.6106 };

const saveButton = (page: Page) => button(page, texts['Save.title']);

const openForm = (address = '/?scene=AddCatchScene') => app.openAs('ana', address);

async function pickPhotos(page: Page, photos: Awaited<ReturnType<typeof takenPhoto>>[]) {
  await button(page, texts['Add.image.title']).first().click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, texts['Photo.library.title']).click();
  await (await chooser).setFiles(photos);
}

async function chooseSpecies(page: Page, typed: string, name: string) {
  await button(page, texts['Add.catch.scene.species.placeholder']).click();
  await page.getByLabel(texts['Choose.species.scene.placeholder']).fill(typed);
  await page.getByRole('radio', { name, exact: true }).click();
  await button(page, texts['Choose.title']).click();
}

const writeDescription = (page: Page, text: string) =>
  page.getByLabel(texts['Add.catch.scene.description.title']).fill(text);

const catchesWith = (description: string) =>
  app.server.services.records.list('catches', { where: [['description', description]] });

test('a fish is added with its photos, its water and a secret place, and others see it', async () => {
  const page = await openForm();
  await page.getByText(texts['Add.catch.scene.no.images.error']).waitFor();
  const time = '2026:12:20 07:12:00';
  await pickPhotos(page, [
    await takenPhoto({ time: '2026:12:20 07:15:00' }),
    await takenPhoto({ ...siutghiol, time }),
    await takenPhoto(),
  ]);
  await page.getByText('Lacul Siutghiol').waitFor();
  await writeDescription(page, 'Șalău la prima oră.');
  await chooseSpecies(page, 'salau', 'Șalău');
  const weight = page.getByLabel(texts['Weight.title']);
  await weight.fill('doi');
  await page.getByText(texts['Add.catch.scene.invalid.weight.error']).waitFor();
  await weight.fill('2,5');
  await page.getByRole('radio', { name: texts['Hide.location.action.title'] }).click();
  await saveButton(page).click();

  await page.getByText(texts['Experience.share.catch.alert.message']).waitFor();
  const [added, ...others] = catchesWith('Șalău la prima oră.');
  expect(others).toEqual([]);
  expect(added?.fields).toMatchObject({
    weight: 2.5,
    length: null,
    capturedAt: new Date('2026-12-20T07:12:00+02:00'),
    species: [{ name: 'Șalău' }],
    fishingWater: { name: 'Lacul Siutghiol' },
    isLocationVisible: false,
    images: [{}, {}, {}],
  });
  const { files } = app.server.services;
  const stored = files.list(`catches/${added?.id}/`).map((path) => files.read(path));
  expect(stored.length).toBeGreaterThanOrEqual(3);
  // Nothing in them tells where the secret place is.
  expect(await Promise.all(stored.map(async (file) => file && parse(file)))).toEqual(
    stored.map(() => undefined),
  );
  const ion = await app.openAs('ion');
  await ion.getByText('Șalău la prima oră.').waitFor();
});

test('a double tap removes one photo, and not the next one as well', async () => {
  const page = await openForm();
  await pickPhotos(page, [await takenPhoto(), await takenPhoto(), await takenPhoto()]);
  const removePhoto = button(page, texts['Delete.title']);
  await removePhoto.nth(2).waitFor();
  await removePhoto.first().dblclick();
  await removePhoto.nth(2).waitFor({ state: 'detached' });
  expect(await removePhoto.count()).toBe(2);
});

test('on a slow line the last photo still brings its water, and who leaves still wins', async () => {
  const page = await openForm();
  await writeDescription(page, 'Poza la urmă.');
  await chooseSpecies(page, 'crap', 'Crap');
  app.server.flags.delay = 700;
  await pickPhotos(page, [await takenPhoto(siutghiol)]);
  await saveButton(page).click();
  await button(page, texts['Back.accessibility.label']).click();
  await page.getByText(texts['Experience.share.catch.alert.message']).waitFor();
  expect(catchesWith('Poza la urmă.').map(({ fields }) => fields.fishingWater)).toMatchObject([
    { name: 'Lacul Siutghiol' },
  ]);
});

test('what could not be saved without a connection is saved once with it', async () => {
  const page = await openForm();
  await writeDescription(page, 'Fără semnal.');
  await chooseSpecies(page, 'crap', 'Crap');
  await page.context().setOffline(true);
  await pickPhotos(page, [await takenPhoto(siutghiol)]);
  await saveButton(page).click();
  await page.getByText(texts['Operation.error.no.internet.connection']).waitFor();
  await button(page, texts['OK.title']).click();
  await page.context().setOffline(false);
  await saveButton(page).dblclick();
  await page.getByText(texts['Experience.share.catch.alert.message']).waitFor();
  expect(catchesWith('Fără semnal.').map(({ fields }) => fields.fishingWater)).toMatchObject([
    { name: 'Lacul Siutghiol' },
  ]);
});

test('a catch whose form was left while the line was cut is saved once with the next signal', async () => {
  const page = await openForm();
  await writeDescription(page, 'Am plecat acasă.');
  await chooseSpecies(page, 'crap', 'Crap');
  await pickPhotos(page, [await takenPhoto(siutghiol)]);
  app.server.flags.delay = 700;
  await saveButton(page).click();
  await button(page, texts['Back.accessibility.label']).click();
  await page.context().setOffline(true);
  await page.getByText(texts['No.internet.connection.title']).waitFor();
  await page.context().setOffline(false);
  await page.getByText(texts['Experience.share.catch.alert.message']).waitFor();
  await app.server.settle();
  expect(catchesWith('Am plecat acasă.')).toHaveLength(1);
});

test('a catch is edited: what was changed, and nothing else, enables Save and is written', async () => {
  const { records } = app.server.services;
  const [own] = records.list('catches', { where: [['user.uuid', 'ana']], limit: 1 });
  if (!own) throw new Error('Ana has caught nothing yet.');
  records.commit([{ update: own.path, changes: { weight: 1234.5 } }]);
  const page = await openForm(`/?scene=EditCatchScene&parameters={"catchId":"${own.id}"}`);
  const weight = page.getByLabel(texts['Weight.title']);
  await soon(async () => expect(await weight.inputValue()).toBe('1234,5'));
  expect(await saveButton(page).isDisabled()).toBe(true);
  // Another phone was faster.
  const elsewhere = {
    length: 62,
    capturedAt: new Date(0),
    isPersonalRecord: true,
    species: [{ uuid: 'crap' }, { uuid: 'somn' }],
    speciesIds: ['crap', 'somn'],
  };
  records.commit([{ update: own.path, changes: elsewhere }]);
  await writeDescription(page, 'Acum și cu poveste.');
  await weight.fill('');
  await saveButton(page).click();
  await saveButton(page).waitFor({ state: 'detached' });
  expect(records.get(own.path)).toMatchObject({
    ...own.fields,
    ...elsewhere,
    updatedAt: expect.any(Date),
    description: 'Acum și cu poveste.',
    weight: null,
  });
});
