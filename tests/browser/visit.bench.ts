/*
 * Counts what a user's visit reads from the database: documents and listeners step by step,
 * kilobytes for the whole of it. An earlier visit comes first, before the meters start; then the
 * same page goes through the feed, six pushed screens and a new catch. Each step does its work,
 * waits, empties the meter and adds to running totals, so the steps must run one after another.
 * The stack handle is taken only after the last page load, since a load would end it.
 */
import type { Page } from 'playwright-core';
import { SceneTag } from '@/core/SceneTag';
import { SelectionType } from '@/core/SelectionType';
import texts from '@/localization/ro.json';
import { ReadMeter } from './support/ReadMeter';
import { lengthenFeed } from './support/lengthenFeed';
import { sceneAddress } from './support/sceneAddress';
import { scrollFrames } from './support/scrollFrames';
import { signedIn } from './support/signedIn';
import { stackOf } from './support/stackOf';
import { takenPhoto } from './support/takenPhoto';
import { openSampleApp } from './support/useSampleApp';

const SIUTGHIOL = { latitude: 44.2467, longitude: 28.6106 };
const CARDS = 30;
const CARD_HEIGHT = 600;
/** Until all has come that a step asks for. */
const PAUSE = 3000;

/** What the page gets from the database, in KB. The app's own files are on a phone already. */
async function countData(page: Page): Promise<() => number> {
  // Ids of the database's answers: the URL is known only when a response begins, while its data
  // comes later in chunks that carry the id alone.
  const answers = new Set<string>();
  let bytes = 0;
  const session = await page.context().newCDPSession(page);
  session.on('Network.responseReceived', ({ requestId, response }) => {
    if (/firestore|documents:/.test(response.url)) answers.add(requestId);
  });
  session.on('Network.dataReceived', ({ requestId, dataLength }) => {
    // dataLength is the size after decompression, so it can be more than went over the line.
    if (answers.has(requestId)) bytes += dataLength;
  });
  // Events flow from here on, so both handlers have to be in place before.
  await session.send('Network.enable');
  return () => Math.round(bytes / 1000);
}

async function main() {
  const app = await openSampleApp();
  const { services, url } = app.server;
  lengthenFeed(services, 300);
  await app.server.settle();
  // The phone keeps the species that it read at an earlier visit.
  const earlier = sceneAddress(SceneTag.ChooseSpeciesScene, {
    selectionType: SelectionType.single,
    selectedIds: [],
  });
  const page = await app.openPage(earlier, await signedIn(app.server));
  await page.getByRole('radio').first().waitFor();
  const meter = new ReadMeter(page);
  const kilobytes = await countData(page);
  let total = 0;
  let most = 0;

  const step = async (name: string, work: () => Promise<unknown>) => {
    await work();
    await page.waitForTimeout(PAUSE);
    // Dearest first, so that the slice below takes the top three; the sum still covers all reads.
    const reads = meter.take().sort((one, other) => other.count - one.count);
    const sum = reads.reduce((sum, { count }) => sum + count, 0);
    const dearest = reads.slice(0, 3).map(({ about, count }) => `${about} ${count}`);
    total += sum;
    // Listeners are looked at once a step, after its pause, so a short peak in between doesn't
    // show.
    most = Math.max(most, meter.listeners);
    console.log(`${name}: ${sum} documents (${dearest.join(', ')}), ${meter.listeners} listeners`);
  };
  await step('the app opens', async () => {
    await page.goto(url);
    await page.getByRole('cell').first().waitFor();
  });
  // 30 cards of 600 make 18,000 points, at least 60 frames at 300 a frame.
  await step(`${CARDS} cards`, () =>
    scrollFrames(page.getByRole('list').first(), CARDS * CARD_HEIGHT),
  );

  const stack = await stackOf(page);
  const open = (name: SceneTag, parameters: object = {}) =>
    step(name, () =>
      stack.evaluate((moves, [scene, its]) => moves.push(scene, its), [name, parameters] as const),
    );
  const [shown] = services.records.list('catches', { where: [['user.uuid', 'ion']], limit: 1 });
  const [water] = services.records.list('fishing_waters', { where: [['name', 'Lacul Snagov']] });
  const fishingWaterId = water?.id;
  await open(SceneTag.CatchDetailsScene, { catchId: shown?.id });
  await open(SceneTag.CommentsScene, { type: 'catch', id: shown?.id });
  await open(SceneTag.UserProfileScene, { userId: 'ion' });
  await open(SceneTag.BestCatchesScene);
  await open(SceneTag.FishingWaterDetailsScene, { fishingWaterId });
  await open(SceneTag.FishingWaterMapScene, { fishingWaterId });
  // Takes the six screens off again, so that the form doesn't open on top of them.
  await stack.evaluate((moves) => moves.popToTop());

  await open(SceneTag.AddCatchScene);
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await step('the catch is added', async () => {
    // The wait begins before the taps, or the chooser could open unheard; it is awaited only after
    // them.
    const chooser = page.waitForEvent('filechooser');
    await button(texts['Add.image.title']).first().click();
    await button(texts['Photo.library.title']).click();
    await (await chooser).setFiles(await takenPhoto(SIUTGHIOL));
    await page.getByLabel(texts['Add.catch.scene.description.title']).fill('Crap la apus.');
    await button(texts['Add.catch.scene.species.placeholder']).click();
    await page.getByLabel(texts['Choose.species.scene.placeholder']).fill('crap');
    await page.getByRole('radio', { name: 'Crap', exact: true }).click();
    await button(texts['Choose.title']).click();
    await button(texts['Save.title']).click();
    await page.getByText(texts['Experience.share.catch.alert.message']).waitFor();
  });
  console.log(`a usual visit: ${total} documents, ${kilobytes()} KB, up to ${most} listeners`);
  await app.close();
}

void main();
