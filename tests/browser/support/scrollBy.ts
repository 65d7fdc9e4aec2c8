import type { Locator } from 'playwright-core';

/** In frames, which a busy machine draws more slowly. */
const DRAWING = 5;

/** Scrolls as a finger does, and lets the list draw what comes into view. */
export function scrollBy(list: Locator, distance: number): Promise<void> {
  return list.evaluate(
    async (element, [by, frames]) => {
      element.scrollBy(0, by);
      for (let frame = 0; frame < frames; frame++) await new Promise(requestAnimationFrame);
    },
    [distance, DRAWING] as const,
  );
}
