/*
 * Scrolls the gallery's long list in a browser and prints how large a share of the frames came
 * late or took over 50 ms.
 */
import { openApp } from './support/openApp';
import { scrollFrames, shareOver } from './support/scrollFrames';

/** Frames come 16.7 ms apart; the clock's own inexactness is no delay. */
const LATE = 17.5;
const STUCK = 50;

async function main() {
  const app = await openApp();
  const page = await app.openPage('/?gallery=long-list');
  const list = page.getByRole('list');
  await list.waitFor();
  // Work left over from loading would otherwise count as slow frames.
  await page.waitForTimeout(1000);
  const frames = await scrollFrames(list);
  await app.close();
  console.log(`1,000 cards, frames over 16.7 ms: ${shareOver(LATE, frames)}`);
  console.log(`1,000 cards, frames over 50 ms: ${shareOver(STUCK, frames)}`);
}

void main();
