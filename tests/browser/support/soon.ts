import { setTimeout as pause } from 'node:timers/promises';

/** In milliseconds: as long as Playwright waits for an element. */
const PATIENCE = 30_000;

/** Tries an expectation until it holds, since not everything shows at once. Fails as it failed last. */
export async function soon(expectation: () => void | Promise<void>): Promise<void> {
  const end = Date.now() + PATIENCE;
  for (;;) {
    try {
      return await expectation();
    } catch (error) {
      if (Date.now() > end) throw error;
    }
    await pause(50);
  }
}
