import type { Locator, Page } from 'playwright-core';
import texts from '@/localization/ro.json';
import { button } from './support/button';
import { lengthenFeed } from './support/lengthenFeed';
import { shareOver } from './support/scrollFrames';
import { signedIn } from './support/signedIn';
import { openSampleApp } from './support/useSampleApp';

/** So many times slower than this computer. */
const SLOWDOWN = 6;
const PLACE = { latitude: 44.7, longitude: 26.2 };
const FLICKS = 12;
const STUCK = 50;
/** In milliseconds: the next flick comes while the list still moves. */
const PAUSE = 500;

interface Frames {
  /** In milliseconds, one for each frame. */
  durations: number[];
  /** The longest time in which rows were missing at the foot of the screen. */
  blank: number;
  distance: number;
}

/** A thumb goes up the screen and lets go. */
async function flick(page: Page) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x: 195, y }],
    });
  // A busy page answers late, and a thumb doesn't wait for it.
  const answers = [touch('touchStart', 650)];
  for (let y = 600; y >= 250; y -= 70) {
    await page.waitForTimeout(16);
    answers.push(touch('touchMove', y));
  }
  answers.push(touch('touchEnd'));
  await Promise.all(answers);
  await session.detach();
}

/** Notes each frame from now on, until it is asked for them. */
function watchFrames(list: Locator) {
  return list.evaluateHandle((element) => {
    const frames = { durations: [] as number[], blank: 0, distance: -element.scrollTop };
    let last = performance.now();
    let lastFilled = last;
    let isOver = false;
    const note = (now: number) => {
      if (isOver) return;
      frames.durations.push(now - last);
      last = now;
      const foot = element.getBoundingClientRect().bottom;
      const rows = [...element.querySelectorAll('[role="cell"]')];
      const end = Math.max(...rows.map((row) => row.getBoundingClientRect().bottom));
      const isAtEnd = element.scrollTop + element.clientHeight > element.scrollHeight - 100;
      if (end > foot - 50 || isAtEnd) lastFilled = now;
      frames.blank = Math.max(frames.blank, now - lastFilled);
      requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
    return () => {
      isOver = true;
      frames.distance += element.scrollTop;
      return frames;
    };
  });
}

async function measure(name: string, page: Page, list: Locator) {
  const stop = await watchFrames(list);
  for (let flicks = 0; flicks < FLICKS; flicks++) {
    await flick(page);
    await page.waitForTimeout(PAUSE);
  }
  const { durations, blank, distance }: Frames = await stop.evaluate((end) => end());
  if (distance < FLICKS * 100) throw new Error(`The list has hardly moved: ${distance} points.`);
  console.log(
    `${name} on a cheap phone, frames over ${STUCK} ms: ${shareOver(STUCK, durations)}, ` +
      `rows missing for up to ${Math.round(blank)} ms, ${Math.round(distance)} points`,
  );
}

async function main() {
  const app = await openSampleApp();
  lengthenFeed(app.server.services, 300);
  const page = await app.openPage('/', {
    ...(await signedIn(app.server)),
    geolocation: PLACE,
    permissions: ['geolocation'],
  });
  // Functions in the page are marked with their names by the tool that compiles this.
  await page.evaluate('globalThis.__name = (marked) => marked');
  await page.getByRole('cell').first().waitFor();
  await page.waitForTimeout(2000);
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await measure('the feed', page, page.getByRole('list').first());

  await page.getByRole('tab', { name: texts['Main.scene.fishing.waters.tab.title'] }).click();
  await button(page, texts['Fishing.waters.scene.public.fishing.waters.tab.title']).click();
  const waters = page.getByRole('list').filter({ visible: true }).last();
  await waters.getByRole('cell').first().waitFor();
  await measure('public waters that come in', page, waters);
  await app.close();
}

void main();
