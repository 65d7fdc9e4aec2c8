import type { Page } from 'playwright-core';

/** As a finger moves it that rests before it is lifted: the map doesn't glide on. */
export async function dragMap(page: Page, x: number, y: number, from = { x: 195, y: 300 }) {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(from.x + x, from.y + y, { steps: 4 });
  await page.waitForTimeout(200);
  await page.mouse.up();
}
