/*
 * Measures how soon the first card of the feed appears, how much is drawn anew for one like, and
 * how scrolling and memory fare in a long feed, and prints the figures without judging them. The
 * starts and the like are measured on the sample feed first; then the feed is lengthened for good,
 * so the order of the parts matters.
 */
import type { Page } from 'playwright-core';
import { lengthenFeed } from './support/lengthenFeed';
import { memoryOf } from './support/memoryOf';
import type { OpenedApp } from './support/openApp';
import { scrollFrames, shareOver } from './support/scrollFrames';
import { signedIn } from './support/signedIn';
import { openSampleApp } from './support/useSampleApp';
import { countComponents, watchRenders } from './support/watchRenders';

/**
 * In pixels, to turn a number of cards into a distance: 50 cards are 30,000.
 */
const CARD_HEIGHT = 600;
const STUCK = 50;
/**
 * An odd number has a true middle: of 5 sorted times, the one at index 2.
 */
const STARTS = 5;

const feedOf = (page: Page) => page.getByRole('list').first();
const firstCard = (page: Page) => page.getByRole('cell').first();

/** In ms from the address on. The page notes it by itself: from outside one looks only now and then. */
async function timeToCard(page: Page, address: string): Promise<number> {
  // Returning as soon as the new document begins leaves time to set up the watch before the card
  // appears.
  await page.goto(address, { waitUntil: 'commit' });
  const time = await page.waitForFunction(() => {
    const card = document.querySelector('[role="cell"]');
    // A card that is still transparent does not count. `performance.now()` runs from the start of
    // the navigation, so it is the wanted time itself.
    return card?.checkVisibility({ opacityProperty: true }) && performance.now();
  });
  return Number(await time.jsonValue());
}

/** The median of some starts, each on a page of its own. */
async function measure(newPage: () => Promise<Page>, address: string): Promise<number> {
  const times: number[] = [];
  while (times.length < STARTS) {
    const page = await newPage();
    times.push(await timeToCard(page, address));
    await page.close();
  }
  return Math.round(times.sort((a, b) => a - b)[Math.floor(STARTS / 2)] ?? 0);
}

/** On a phone that has everything anew to load, and on one that has the app's files. */
async function measureStarts(app: OpenedApp, what: string): Promise<void> {
  const { url } = app.server;
  const options = await signedIn(app.server);
  const cold = await measure(() => app.openPage('about:blank', options), url);
  const first = await app.openPage('/', options);
  await firstCard(first).waitFor();
  await first.waitForTimeout(3000);
  // Its open connection would count among the few that a browser allows.
  await first.goto('about:blank');
  // New pages in the same context share its stored files, which is what makes these starts warm.
  const warm = await measure(() => first.context().newPage(), url);
  await first.context().close();
  console.log(`first card, ${what}: ${cold} ms cold, ${warm} ms warm`);
}

async function main() {
  const app = await openSampleApp();
  const { records } = app.server.services;
  for (const delay of [0, 150, 500]) {
    app.server.flags.delay = delay;
    await measureStarts(app, `${delay} ms before each answer`);
  }
  app.server.flags.delay = 0;

  const page = await app.openPage('/', await signedIn(app.server));
  const drawnParts = await watchRenders(page);
  await firstCard(page).waitFor();
  await page.waitForTimeout(2000);
  // These results are dropped on purpose, so that what the start drew is not counted with the
  // like.
  await drawnParts();
  await countComponents(page);
  // The newest catch is taken to be the first card, which is where the new number is awaited.
  const [newest] = records.list('catches', { orderBy: [['createdAt', 'desc']], limit: 1 });
  if (newest) records.commit([{ update: newest.path, changes: { likeCount: 1000 } }]);
  await firstCard(page).getByText('1000').waitFor();
  const [parts, components] = [(await drawnParts()).length, await countComponents(page)];
  console.log(`drawn anew for one like: ${parts} part, which is ${components} components`);
  await page.context().close();

  lengthenFeed(app.server.services, 5000);
  await measureStarts(app, 'of 5,000');
  const reader = await app.openPage('/', await signedIn(app.server));
  await firstCard(reader).waitFor();

  // Up and down until the browser has compiled what it takes.
  for (let turn = 0; turn < 5; turn++) {
    await feedOf(reader).evaluate((list) => list.scrollBy(0, -list.scrollTop));
    await scrollFrames(feedOf(reader), 50 * CARD_HEIGHT);
  }
  const before = await memoryOf(reader);
  // The warm-up ended at card 50, so going on to card 550 makes the 500 cards of the printed line.
  const frames = await scrollFrames(feedOf(reader), 550 * CARD_HEIGHT);
  console.log(`500 cards, frames over 50 ms: ${shareOver(STUCK, frames)}`);
  await scrollFrames(feedOf(reader), 2000 * CARD_HEIGHT);
  const after = await memoryOf(reader);
  const [few, many] = [before, after].map((memory) => memory.toFixed(1));
  console.log(`memory after 50 cards: ${few} MB, after 2,000: ${many} MB`);
  await app.close();
}

void main();
