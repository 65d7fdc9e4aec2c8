/*
 * Turns the gallery's pages by touch, by mouse and by the owner's buttons, and reads the page
 * number that the gallery shows. One browser page serves all tests, so those after the first begin
 * by going to a known page. Swipes are sent through a CDP session, because Playwright's
 * touchscreen can only tap.
 */
import type { CDPSession, Page } from 'playwright-core';
import { comesToRest } from './support/comesToRest';
import { type OpenedApp, openApp } from './support/openApp';
import { soon } from './support/soon';

let app: OpenedApp;
let page: Page;
let touch: CDPSession;

beforeAll(async () => {
  app = await openApp();
  page = await app.openPage('/?gallery=pages');
  touch = await page.context().newCDPSession(page);
  await page.getByTestId('pages').waitFor();
});
afterAll(() => app.close());

const isAtPage = (number: string) =>
  soon(async () => expect(await page.getByTestId('page').innerText()).toBe(number));
const rest = () => comesToRest(page.getByTestId('pages').locator('img').first());

async function swipe(from: number, to: number) {
  const at = (x: number) => ({ touchPoints: [{ x, y: 300 }] });
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', ...at(from) });
  // Ten even moves about a frame apart: from 300 to 60 the finger passes 276, 252 and so on, 24 at
  // a time.
  for (let step = 1; step <= 10; step++) {
    await touch.send('Input.dispatchTouchEvent', {
      type: 'touchMove',
      ...at(from + ((to - from) * step) / 10),
    });
    await page.waitForTimeout(16);
  }
  // Held still, or the speed alone would turn the page.
  await page.waitForTimeout(200);
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await rest();
}

test('a swipe turns one page, a short one none; the owner can turn pages, too', async () => {
  await isAtPage('1');
  await swipe(300, 60);
  await isAtPage('2');
  // Only 30 pixels, too little to turn a page.
  await swipe(200, 230);
  await isAtPage('2');
  // The swipe after this has to count from page 0. If the pager still thought itself on page 2, it
  // wouldn't arrive at 1.
  await page.getByText('to 0').click();
  await swipe(300, 60);
  await isAtPage('1');
});

test('a mouse can pull the pages', async () => {
  await page.getByText('to 0').click();
  await page.mouse.move(300, 300);
  await page.mouse.down();
  await page.mouse.move(200, 300, { steps: 5 });
  await page.mouse.up();
  await rest();
  await isAtPage('1');
});

test('an enlarged picture is moved by a swipe, not its page', async () => {
  await page.getByText('to 1').click();
  // Two quick taps in one place enlarge the picture. The same swipe turned page 1 to page 2
  // before, so staying at 1 is due to the enlargement.
  await page.touchscreen.tap(195, 300);
  await page.touchscreen.tap(195, 300);
  await rest();
  await swipe(300, 60);
  await isAtPage('1');
});
