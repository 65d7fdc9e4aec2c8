import type { Locator, Page } from 'playwright-core';
import { comesToRest } from './support/comesToRest';
import { type OpenedApp, openApp } from './support/openApp';
import { soon } from './support/soon';

let app: OpenedApp;
let page: Page;

beforeAll(async () => {
  app = await openApp();
  page = await app.openPage('about:blank');
});
afterAll(() => app.close());

/** Always on the same page, which loads the app much sooner than a new one. */
const open = (section: string) => page.goto(new URL(`/?gallery=${section}`, app.server.url).href);

const sample = (title: string) => page.getByTestId(title);
const button = (name: string, within: Page | Locator = page) =>
  within.getByRole('button', { name, exact: true });
/** What the owner heard last. */
const told = (event: string) => page.getByText(event, { exact: true }).waitFor();

const tapAt = (x: number, y: number) => page.touchscreen.tap(x, y);

/** Whatever takes the touch there. */
async function tapOn(view: Locator) {
  const box = await view.boundingBox();
  if (!box) throw new Error('Nothing there to tap on.');
  await tapAt(box.x + box.width / 2, box.y + box.height / 2);
}

async function swipeLeft(pages: Locator) {
  await page.mouse.move(300, 400);
  await page.mouse.down();
  await page.mouse.move(100, 400, { steps: 5 });
  await page.mouse.up();
  await comesToRest(pages.first());
}

/** Which of the pages stands on the screen, from 0. */
const pageInView = (pages: Locator) =>
  pages.evaluateAll((all) => all.findIndex((one) => one.getBoundingClientRect().x === 0));

describe('cards', () => {
  beforeAll(() => open('cards'));

  const rows = async (title: string) => (await sample(title).innerText()).split('\n').slice(1);

  test('show what their item has, and leave out the rest', async () => {
    expect(await rows('Personal record')).toEqual(
      expect.arrayContaining(['AP', 'Lacul Snagov', 'Record', '24 aprecieri']),
    );
    expect(await rows('Post without photos')).toEqual([
      'Pescarul fantomă',
      'Acum o lună',
      'Caut parteneri pentru o partidă de spinning pe Mureș sâmbătă dimineață.',
      'Vezi postarea',
      'O apreciere',
      'Vezi un comentariu',
    ]);
    expect(await sample('Post without photos').getByRole('img', { name: 'Imagine' }).count()).toBe(
      0,
    );
  });

  test('names and counts are read aloud with what they are', async () => {
    const values = await sample('Personal record')
      .locator('[aria-valuetext]')
      .evaluateAll((parts) => parts.map((part) => part.getAttribute('aria-valuetext')));
    // The picture, the name, the water, the three dots, and the photos.
    expect(values).toEqual([
      'Ana Pop',
      'Ana Pop',
      'Lacul Snagov',
      'Ana Pop',
      '1',
      '2',
      '3',
      '24 aprecieri',
      'Vezi toate cele 7 comentarii',
    ]);
  });

  test('a description stays unfolded while another card is liked', async () => {
    const record = sample('Personal record');
    await button('Citește mai mult', record).click();
    const week = sample('Catch of the week');
    await button('Apreciere', week).click();
    await week.getByText('O apreciere').waitFor();
    expect(await record.innerText()).toContain('să mai crească.');
    expect(await button('Citește mai mult').count()).toBe(0);
  });

  test('the badge on a picture belongs to the picture', async () => {
    const picture = button('Imagine de profil', sample('Personal record'));
    await picture.scrollIntoViewIfNeeded();
    const box = await picture.boundingBox();
    if (!box) throw new Error('The card has no picture of its author.');
    await tapAt(box.x + box.width - 8, box.y + box.height - 8);
    await told('avatar');
  });

  test('photos are swiped, and pressed one by one', async () => {
    const photos = sample('Personal record').getByRole('img', { name: 'Imagine' });
    await photos.first().scrollIntoViewIfNeeded();
    await swipeLeft(photos);
    expect(await pageInView(photos)).toBe(1);
    await photos.nth(1).tap();
    await told('photo 1 of record');
  });
});

test('a photo opens over the whole screen, where it is swiped, enlarged and closed', async () => {
  await page.mouse.move(0, 0);
  await open('photos');
  const photos = page.getByRole('img', { name: 'Imagine' });
  await photos.first().waitFor();
  // The next one is loaded once somebody may turn to it.
  expect(await photos.locator('img').count()).toBe(1);
  await photos.first().hover();
  await photos.nth(1).locator('img').waitFor({ state: 'attached' });
  expect(await photos.locator('img').count()).toBe(2);
  await swipeLeft(photos);
  await photos.nth(1).tap();

  const close = button('Închide');
  await close.waitFor();
  const pages = page.locator('img[src^="data:"]').locator('..');
  await soon(async () => expect(await pageInView(pages)).toBe(1));
  await swipeLeft(pages);
  expect(await pageInView(pages)).toBe(2);
  for (const size of [1.5, 1]) {
    await tapAt(195, 400);
    await tapAt(195, 400);
    await soon(async () => expect((await pages.nth(2).boundingBox())?.width).toBe(size * 390));
    await comesToRest(pages.nth(2));
  }

  await close.tap();
  await photos.first().waitFor();
  expect(await pageInView(photos)).toBe(1);
});

describe('remarks', () => {
  beforeAll(() => open('remarks'));

  test('parts that cannot be pressed leave the tap to their row', async () => {
    await tapOn(sample('Comment').getByText('Maria Ionescu'));
    await told('name of comment');
    const preview = sample('Last comment');
    await tapOn(preview.locator('img').first());
    await told('row of preview');
    await tapOn(preview.getByPlaceholder('Scrie un comentariu...'));
    await told('comments');
    await tapOn(preview.getByText('Ion'));
    await told('row of preview');
  });

  test('a comment is typed and sent', async () => {
    const writing = sample('Writing');
    const field = writing.getByRole('textbox');
    await field.fill('Felicitări!');
    await button('Trimite', writing).tap();
    await told('sent: Felicitări!');
    await soon(async () => expect(await field.inputValue()).toBe(''));
  });
});

test('the small map is a picture whose taps belong to the tile', async () => {
  await open('details');
  const place = sample('Place');
  await button('Locație', place).tap();
  await told('place pressed: 1');
  await button('Lacul Snagov', place).tap();
  await told('place pressed: 2');
});
