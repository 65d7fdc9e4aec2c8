import type { Page } from 'playwright-core';

/** The pages, calls and mails that the app has handed over. */
export function openedLinks(page: Page): Promise<string[]> {
  return page.evaluate(() =>
    (
      globalThis as unknown as { lumaroDeviceCalls: { facility: string; details: string }[] }
    ).lumaroDeviceCalls
      .filter(({ facility }) => facility === 'link')
      .map(({ details }) => details),
  );
}
