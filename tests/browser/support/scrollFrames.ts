import type { Locator } from 'playwright-core';

/** In points a frame: a hard fling. */
const STEP = 300;
/** In frames: so long the list may load before it counts as ended. */
const PATIENCE = 120;

/** Scrolls down for so many points, or to the end. Answers the time that each frame took, in ms. */
export function scrollFrames(list: Locator, distance = Infinity): Promise<number[]> {
  return list.evaluate(
    async (element, { step, patience, end }) => {
      const durations: number[] = [];
      let lastMove = 0;
      let time = await new Promise<number>(requestAnimationFrame);
      while (element.scrollTop < end && durations.length < lastMove + patience) {
        const before = element.scrollTop;
        element.scrollTop += step;
        const next = await new Promise<number>(requestAnimationFrame);
        durations.push(next - time);
        time = next;
        if (element.scrollTop !== before) lastMove = durations.length;
      }
      return durations.slice(0, lastMove);
    },
    { step: STEP, patience: PATIENCE, end: distance },
  );
}

/** "0.4 %" of the frames took longer. */
export function shareOver(limit: number, frames: number[]): string {
  const slow = frames.filter((duration) => duration > limit).length;
  return `${((100 * slow) / frames.length).toFixed(1)} %`;
}
