import type { Page } from 'playwright-core';

/** All that the page holds, in MB: the app's data and code, the elements, the map data. */
export async function memoryOf(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  // What is only weakly held goes at the second time.
  for (let time = 0; time < 2; time++) {
    await page.waitForTimeout(500);
    await session.send('HeapProfiler.collectGarbage');
  }
  const usage = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return (usage.usedSize + usage.embedderHeapUsedSize + usage.backingStorageSize) / 1e6;
}
