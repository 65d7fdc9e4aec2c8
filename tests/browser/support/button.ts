import type { Locator, Page } from 'playwright-core';

export function button(place: Page | Locator, name: string | RegExp): Locator {
  return place.getByRole('button', { name, exact: true });
}
