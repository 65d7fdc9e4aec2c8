/*
 * Finds a map pin by test id and gives its rounded place, zeros without a box.
 */
import type { Page } from 'playwright-core';

export const pin = (page: Page, id: unknown) => page.getByTestId(`pin ${id}`);

/** It moves with the map. */
export async function placeOf(page: Page, id: unknown) {
  const { x = 0, y = 0 } = (await pin(page, id).boundingBox()) ?? {};
  return [Math.round(x), Math.round(y)];
}
