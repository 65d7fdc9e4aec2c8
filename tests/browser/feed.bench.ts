import type { Page } from 'playwright-core';
import { lumaroBackend } from '../../local-backend/lumaroBackend';
import { loadSampleWorld } from '../support/sampleWorld';
import { lengthenFeed } from './support/lengthenFeed';
import { openApp } from './support/openApp';
import { scrollFrames, shareOver } from './support/scrollFrames';
import { signedIn } from './support/signedIn';
import { watchRenders } from './support/watchRenders';

const CARD_HEIGHT = 600;
const STUCK = 50;
const STARTS = 7;

const feedOf = (page: Page) => page.getByRole('list').first();
const firstCard = (page: Page) => page.getByRole('cell').first();

/** The median, in ms, from the address to the first card, with the app's files at hand. */
async function warmStart(page: Page): Promise<number> {
  const times: number[] = [];
  while (times.length < STARTS) {
    await page.waitForTimeout(1000);
    await page.reload({ waitUntil: 'commit' });
    await firstCard(page).waitFor();
    times.push(await page.evaluate(() => performance.now()));
  }
  return Math.round(times.sort((a, b) => a - b)[Math.floor(STARTS / 2)] ?? 0);
}

/** All that the page holds, in MB: the app's data and code, the elements, the map data. */
async function memoryOf(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  // What is only weakly held goes at the second time.
  for (let time = 0; time < 2; time++) {
    await page.waitForTimeout(500);
    await session.send('HeapProfiler.collectGarbage');
  }
  const usage = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return (usage.usedSize + usage.embedderHeapUsedSize + usage.backingStorageSize) / 1e6;
}

async function main() {
  const app = await openApp({ backend: lumaroBackend, snapshot: await loadSampleWorld() });
  const { records } = app.server.services;
  const page = await app.openPage('/', await signedIn(app.server));
  await firstCard(page).waitFor();
  console.log(`warm start to the first card, sample world: ${await warmStart(page)} ms`);

  const drawnParts = await watchRenders(page);
  await firstCard(page).waitFor();
  await page.waitForTimeout(2000);
  await drawnParts();
  const [newest] = records.list('catches', { orderBy: [['createdAt', 'desc']], limit: 1 });
  if (newest) records.commit([{ update: newest.path, changes: { likeCount: 1000 } }]);
  await firstCard(page).getByText('1000').waitFor();
  console.log(`parts drawn anew for one like: ${(await drawnParts()).length}`);
  await page.context().close();

  lengthenFeed(app.server.services, 5000);
  const reader = await app.openPage('/', await signedIn(app.server));
  await firstCard(reader).waitFor();
  console.log(`warm start to the first card of 5,000: ${await warmStart(reader)} ms`);

  // Up and down until the browser has compiled what it takes.
  for (let turn = 0; turn < 5; turn++) {
    await feedOf(reader).evaluate((list) => list.scrollBy(0, -list.scrollTop));
    await scrollFrames(feedOf(reader), 50 * CARD_HEIGHT);
  }
  const before = await memoryOf(reader);
  const frames = await scrollFrames(feedOf(reader), 550 * CARD_HEIGHT);
  console.log(`500 cards, frames over 50 ms: ${shareOver(STUCK, frames)}`);
  await scrollFrames(feedOf(reader), 2000 * CARD_HEIGHT);
  const after = await memoryOf(reader);
  const [few, many] = [before, after].map((memory) => memory.toFixed(1));
  console.log(`memory after 50 cards: ${few} MB, after 2,000: ${many} MB`);
  await app.close();
}

void main();
