import { openApp } from './support/openApp';

const STEP = 300;

/** Frames come 16.7 ms apart; the clock's own inexactness is no delay. */
const LATE = 17.5;
const STUCK = 50;

/** Scrolls a list of a thousand cards from its top to its end, as fast as a hard fling. */
async function scrollThousandCards() {
  const app = await openApp();
  const page = await app.openPage('/?gallery=long-list');
  const list = page.getByRole('list');
  await list.waitFor();
  await page.waitForTimeout(1000);
  const frames = await list.evaluate(async (element, step) => {
    const times: number[] = [];
    for (let before = -1; element.scrollTop !== before; element.scrollTop += step) {
      before = element.scrollTop;
      times.push(await new Promise<number>(requestAnimationFrame));
    }
    return times;
  }, STEP);
  await app.close();
  return frames.slice(1).map((time, index) => time - (frames[index] ?? time));
}

async function main() {
  const frames = await scrollThousandCards();
  const share = (limit: number) =>
    `${((100 * frames.filter((duration) => duration > limit).length) / frames.length).toFixed(1)} %`;
  console.log(`1,000 cards, frames over 16.7 ms: ${share(LATE)}`);
  console.log(`1,000 cards, frames over 50 ms: ${share(STUCK)}`);
}

void main();
