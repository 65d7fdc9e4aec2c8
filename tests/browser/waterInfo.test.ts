/*
 * Checks what a water tells of itself: its rules, prices, opening hours and fish. Each test opens
 * the wanted screen by its address as Ana and compares what shows with the expected texts. All of
 * them share one server, started once for the file, so the species written by the last test stay
 * in its records for whatever is added after it.
 */
import type { Page } from 'playwright-core';
import { SceneTag } from '@/core/SceneTag';
import texts from '@/localization/ro.json';
import { waterNamed } from '../../local-backend/sample-world/places';
import { button } from './support/button';
import { openedLinks } from './support/openedLinks';
import { sceneAddress } from './support/sceneAddress';
import { soon } from './support/soon';
import { useSampleApp } from './support/useSampleApp';

const app = useSampleApp();

type InfoTag =
  | SceneTag.FishingWaterDetailsScene
  | SceneTag.FishingWaterServicesScene
  | SceneTag.FishingWaterScheduleScene
  | SceneTag.FishingWaterSpeciesScene;

async function openInfo(scene: InfoTag, water: string, more = {}): Promise<Page> {
  const address = sceneAddress(scene, { fishingWaterId: waterNamed(water).id });
  return app.openAs('ana', address, more);
}

test("a pond's rules and prices lead on, also after the signal was gone", async () => {
  const page = await openInfo(SceneTag.FishingWaterDetailsScene, 'Balta Verde');
  await page.getByText(texts['Fishing.water.details.scene.regulation.title']).click();
  // Listened for before the tap, since a popup that opens at once would be missed.
  const rules = page.waitForEvent('popup');
  await button(page, texts['Read.title']).first().click();
  await rules;
  await page.getByLabel(texts['Back.accessibility.label']).last().click();

  await page.getByText(texts['Fishing.water.details.scene.services.title']).click();
  await page.getByText('Partidă de zi').waitFor();
  await page.context().setOffline(true);
  await button(page, texts['Request.appointment.title']).last().click();
  await button(page, texts['Operation.error.no.internet.connection']).waitFor();
  await page.context().setOffline(false);
  await button(page, texts['Call.title']).nth(1).click();
  // Compared as a whole and in order: a link handed over by the failed request would make three
  // and fail.
  expect(await openedLinks(page)).toEqual([
    'https://example.com/balta-verde/regulament.pdf',
    'tel:+40 700 000 102',
  ]);
});

test.each([
  ['Balta Trei Stejari', 10],
  ['Balta Verde', 25],
])('%s offers %d services, each once', async (water, count) => {
  // So high that all of them are in view.
  const viewport = { width: 390, height: 4000 };
  const page = await openInfo(SceneTag.FishingWaterServicesScene, water, { viewport });
  await page.getByText(texts['Fishing.water.services.scene.no.more.items.text']).waitFor();
  // count() answers at once and doesn't wait, so it is tried again; a service shown twice would
  // give 11 instead of 10.
  await soon(async () => expect(await page.getByText(/^\d+ RON$/).count()).toBe(count));
});

test.each([
  ['Balta Verde', 'Închis', '07:00 - 21:00'],
  ['Balta Trei Stejari', 'Nonstop', 'Nonstop'],
])('%s on Mondays: %s, on Tuesdays: %s', async (water, monday, tuesday) => {
  const page = await openInfo(SceneTag.FishingWaterScheduleScene, water);
  // Goes up from the day's name to its parent, so that the hours are looked for beside that day.
  const day = (title: string) => page.getByText(title, { exact: true }).locator('..');
  await day(texts['Monday.title']).getByText(monday).waitFor();
  await day(texts['Tuesday.title']).getByText(tuesday).waitFor();
  await button(page, texts['Fishing.water.schedule.see.inactive.periods.text']).click();
  await page
    .getByText(texts['Fishing.water.inactive.periods.scene.title'], { exact: true })
    .waitFor();
});

test('the fish of a water show as its document names them, and nothing else where it names none', async () => {
  const { id } = waterNamed('Iazul cu Nuferi');
  // With Lin twice, a list that drops or merges equal names would show two rows, not three.
  const species = [{ name: 'Lin' }, { name: 'Caras' }, { name: 'Lin' }];
  const update = `fishing_waters/${id}`;
  const { records } = app.server.services;
  const noMore = texts['Fishing.water.species.scene.no.more.items.text'];
  const none = texts['Fishing.water.species.scene.no.items.text'];
  for (const [changes, end] of [
    [{ species }, noMore],
    [{ species: null }, none],
  ] as const) {
    records.commit([{ update, changes }]);
    const page = await openInfo(SceneTag.FishingWaterSpeciesScene, 'Iazul cu Nuferi');
    // The closing text comes first, or the empty list of the second round could match a page that
    // is still loading.
    await page.getByText(end).waitFor();
    const names = (changes.species ?? []).map(({ name }) => name);
    await soon(async () =>
      expect(await page.getByText(/^(Lin|Caras)$/).allTextContents()).toEqual(names),
    );
    // Gone before the next commit, so that the next round reads the document in a page of its own.
    await page.context().close();
  }
});
