import type { Page } from 'playwright-core';

/**
 * The server writes the next document of that collection, and the phone never hears of it, nor of
 * anything new.
 */
export async function loseAnswer(page: Page, collection: string) {
  let isLost = false;
  await page.route(/Listen\/channel/, (route) => route.abort());
  await page.route(/documents:commit/, async (route) => {
    if (isLost || !route.request().postData()?.includes(`/documents/${collection}/`)) {
      return route.continue();
    }
    isLost = true;
    await page.context().setOffline(true);
    await route.fetch();
    await route.abort();
  });
}
