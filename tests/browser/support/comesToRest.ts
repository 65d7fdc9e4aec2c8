import type { Locator } from 'playwright-core';

/** In frames, which a busy machine draws more slowly. */
const REST = 20;

/** Waits until the view has stayed in its place for a while, after a swipe or a journey. */
export function comesToRest(view: Locator): Promise<void> {
  return view.evaluate(async (element, rest) => {
    let place = '';
    for (let frames = 0; frames < rest; frames++) {
      await new Promise(requestAnimationFrame);
      const { x, y, width, height } = element.getBoundingClientRect();
      const now = [x, y, width, height].join();
      if (now !== place) frames = 0;
      place = now;
    }
  }, REST);
}
