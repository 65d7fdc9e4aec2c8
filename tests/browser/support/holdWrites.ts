import type { Page } from 'playwright-core';

/** What the phone writes into that collection is on its way until it is let go. */
export async function holdWrites(page: Page, collection: string): Promise<() => void> {
  let letGo = () => {};
  const free = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  await page.route(/documents:commit/, async (route) => {
    if (route.request().postData()?.includes(`/documents/${collection}/`)) await free;
    await route.continue();
  });
  return letGo;
}
