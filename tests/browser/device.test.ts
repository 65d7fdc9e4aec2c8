/*
 * Presses named entries on a gallery page in a real browser, plays the person's part in whatever
 * opens, and reads the outcome that the page prints under the test id `answer`. One app serves all
 * the tests, and most of them share one page, so the answer of an earlier request can still stand
 * there. That is why a test waits for a piece of text that tells the new answer from the one
 * before. Tests that alter the clock, the window size or the clipboard do so on a page of their
 * own.
 */
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import words from '@/platform/texts.json';
import { type OpenedApp, openApp } from './support/openApp';
import { openedLinks } from './support/openedLinks';
import { soon } from './support/soon';

const DEVICE = '/?gallery=device';
let app: OpenedApp;
let page: Page;

beforeAll(async () => {
  app = await openApp();
  page = await app.openPage(DEVICE);
});
afterAll(() => app.close());

function request(name: string, where = page) {
  // Without `exact` a short name such as 'Date' would match any text that contains it, in any
  // case, and a click that finds several elements fails.
  return where.getByText(name, { exact: true }).click();
}

/** What the device answered last, as soon as it holds `part`. */
function answer(part: string | RegExp, where = page): Promise<string> {
  // The filtered locator matches nothing until the text holds `part`, and `innerText` waits for a
  // match, so no separate wait is needed.
  return where.getByTestId('answer').filter({ hasText: part }).innerText();
}

test('a social sign-in gives an account, is cancelled or fails', async () => {
  await request('Facebook');
  await page.getByText('Ana Munteanu').click();
  expect(JSON.parse(await answer('credential'))).toMatchObject({
    credential: { provider: 'facebook' },
    firstName: 'Ana',
  });
  await request('Google');
  await page.keyboard.press('Escape');
  expect(await answer('refused')).toBe('{"refused":"-5"}');
  await request('Apple');
  await page.getByText('Eșuează').click();
  // The answer before this one holds 'refused' too; only 'auth' tells the new one apart.
  expect(await answer('auth')).toBe('{"refused":"auth/internal-error"}');
});

test('a push message is shown, and can be closed or tapped', async () => {
  await request('Push token');
  // A token is printed as a JSON string and so begins with a quote, unlike the objects printed
  // before it.
  const token: string = JSON.parse(await answer(/^"/));
  const data = { type: 'user_follow', id: 'u1', notificationId: 'n1' };
  const message = page.getByText('Te urmărește');
  const send = () =>
    app.server.services.push.send(token, { title: 'Ana', body: 'Te urmărește', data });
  send();
  await page.getByRole('button', { name: words.closeNotification }).click();
  // The first message must be gone before the second is sent, so that the later click can only
  // meet the second.
  await message.waitFor({ state: 'detached' });
  expect(await page.getByText('pressed').count()).toBe(0);
  send();
  await message.click();
  expect(JSON.parse(await answer('pressed'))).toEqual({ pressed: data });
  await message.waitFor({ state: 'detached' });
});

test('only the newest message shows, for some seconds in which somebody can see it', async () => {
  const phone = await app.openPage(DEVICE);
  await request('Push token', phone);
  const token: string = JSON.parse(await answer(/^"/, phone));
  const show = (value: 'visible' | 'hidden') =>
    phone.evaluate((state) => {
      // An own property hides the getter on the prototype, and `configurable` lets the next call
      // define it again.
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, value);
  await phone.clock.install();
  await show('hidden');
  for (const title of ['Ana', 'Ion'])
    app.server.services.push.send(token, { title, body: 'Salut!', data: {} });
  const message = phone.getByText('Salut!');
  // Waiting for the second title first makes sure that both messages had their chance before they
  // are counted.
  await phone.getByText('Ion', { exact: true }).waitFor();
  expect(await message.count()).toBe(1);
  // The minute spent hidden must not count. After 3 visible seconds the message still stands, and
  // after 3 more it goes.
  await phone.clock.fastForward(60_000);
  await show('visible');
  await phone.clock.fastForward(3000);

  // It stays within the phone's frame.
  await phone.setViewportSize({ width: 1200, height: 1000 });
  await soon(async () => expect((await message.boundingBox())?.x).toBeGreaterThan(400));
  await phone.clock.fastForward(3000);
  await message.waitFor({ state: 'detached' });
});

test('a shared link opens the app with what was shared', async () => {
  await request('Share');
  const link = (await page.getByRole('link').getAttribute('href')) ?? '';
  await page.getByRole('button', { name: 'Anulează' }).click();
  // Following the redirect would hide its `location` header, which carries the shared data.
  const followed = await fetch(link, { redirect: 'manual' });
  const { search } = new URL(followed.headers.get('location') ?? '', link);
  // `DEVICE` already has a query, so the leading '?' is cut off and the rest joined with '&'.
  const other = await app.openPage(`${DEVICE}&${search.slice(1)}`);
  expect(JSON.parse(await answer('openedLink', other))).toEqual({
    openedLink: {
      referrer_id: 'ana',
      entity_id: 'c1',
      share_type: 'catch',
      '+clicked_branch_link': true,
    },
  });
  await soon(() => expect(other.url()).not.toContain('link='));
});

test('where a page has no clipboard, the link to copy is marked', async () => {
  const phone = await app.openPage(DEVICE);
  // `clipboard` is a getter on the prototype; deleting it from `navigator` itself would change
  // nothing.
  await phone.evaluate(() => Reflect.deleteProperty(Navigator.prototype, 'clipboard'));
  await request('Share', phone);
  await phone.getByRole('button', { name: words.copyLink }).click();
  const link = await phone.getByRole('link').getAttribute('href');
  expect(await phone.evaluate(() => String(getSelection()))).toBe(link);
});

test('a picked photo tells its time and place', async () => {
  // The place is given in degrees, minutes and seconds: 44 + 30/60 is 44.5, negative for south,
  // and 26 + 15/60 is 26.25. The time names no zone; 14:03:22 is expected as 11:03:22 UTC, three
  // hours behind.
  const photo = await sharp({ create: { width: 40, height: 30, channels: 3, background: 'navy' } })
    .withExif({
      IFD2: { DateTimeOriginal: '2025:05:12 14:03:22' },
      IFD3: {
        GPSLatitude: '44/1 30/1 0/1',
        GPSLatitudeRef: 'S',
        GPSLongitude: '26/1 15/1 0/1',
        GPSLongitudeRef: 'E',
      },
    })
    .jpeg()
    .toBuffer();
  // The wait starts before the click, or the event could pass unheard.
  const chooser = page.waitForEvent('filechooser');
  await request('Photo library');
  await (await chooser).setFiles({ name: 'crap.jpg', mimeType: 'image/jpeg', buffer: photo });
  expect(JSON.parse(await answer('blob'))).toEqual([
    {
      uri: expect.stringMatching(/^blob:/),
      mimeType: 'image/jpeg',
      takenAt: '2025-05-12T11:03:22.000Z',
      latitude: -44.5,
      longitude: 26.25,
    },
  ]);
});

test('a date keeps the time of day, and a time keeps the date', async () => {
  await request('Date');
  await page.getByLabel('Luna următoare').click();
  await page.getByLabel('3 iunie 2025', { exact: true }).click();
  await page.getByRole('button', { name: 'Alege' }).click();
  expect(await answer('06-03')).toBe('"2025-06-03T11:03:00.000Z"');
  await request('Time');
  await page.getByRole('group', { name: 'Ora' }).getByText('07').click();
  await page.getByRole('button', { name: 'Alege' }).click();
  // Hour 07 is 04 in UTC. The day is 12 May again, so this request did not start from the 3 June
  // picked before.
  expect(await answer('05-12')).toBe('"2025-05-12T04:03:00.000Z"');
  await request('Date');
  await page.getByRole('button', { name: 'Anulează' }).click();
  expect(await answer('null')).toBe('null');
});

test('the position comes with permission only', async () => {
  const geolocation = { latitude: 44.71, longitude: 26.17 };
  await request('Position');
  expect(await answer('UNAUTHORIZED')).toBe('{"refused":"UNAUTHORIZED"}');
  // The grant holds for the whole browser context, so the refused request has to come first.
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation(geolocation);
  await request('Position');
  expect(JSON.parse(await answer('latitude'))).toEqual(geolocation);
});

test('pages and directions open beside the app, calls and mails go to the system', async () => {
  const directions = page.waitForEvent('popup');
  await request('Directions');
  await directions;
  await request('Dialler');
  await request('Mail');
  await page.getByText('Scrie mesajul').click();
  await soon(async () =>
    expect(await openedLinks(page)).toEqual([
      'https://www.google.com/maps/dir/?api=1&destination=44.7%2C26.17',
      'tel:+40 21 000 0000',
      'mailto:ajutor@example.com?subject=Dou%C4%83%20%C3%AEntreb%C4%83ri',
    ]),
  );
});
