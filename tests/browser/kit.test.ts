/*
 * Tries the app's shared interface parts in its gallery, where the address names the section to
 * show. One page is opened at the start and moved between sections with `open`; only the test
 * about pictures takes a page of its own. Where a group opens its section once, its tests go on
 * with the same loaded page, so rows added or texts typed by one are still there for the next.
 * That makes their order matter.
 */
import type { Page } from 'playwright-core';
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

async function scrollList(top: number) {
  // The function runs inside the browser and can't see `top`, so the value is handed over as an
  // argument.
  await page.getByRole('list').evaluate((list, offset) => {
    list.scrollTop = offset;
  }, top);
  await page.waitForTimeout(300);
}

test('a picture that cannot be loaded gives way to the next, and is tried three times', async () => {
  // A page of its own, because the script added below would stay with the shared one through every
  // later section.
  const page = await app.openPage('about:blank');
  // Has to be added before the address is opened: it then runs ahead of the app's scripts, which
  // find the replaced `Image` from the start.
  await page.addInitScript(() => {
    const loads: HTMLImageElement[] = [];
    const NativeImage = window.Image;
    window.Image = class extends NativeImage {
      constructor() {
        super();
        loads.push(this);
      }
    };
    // Puts the array on `window`, where the expression evaluated further down can reach it.
    Object.assign(window, { loads });
  });
  await page.goto(new URL('/?gallery=pictures', app.server.url).href);

  await page.getByTestId('The last fallback').locator('img[src^="data:"]').waitFor();
  // Leaves time for tries beyond the expected ones, which would then be counted too.
  await page.waitForTimeout(500);
  await soon(async () => {
    const loads = await page.evaluate('loads.map((image) => new URL(image.src).pathname)');
    const timesOf = (path: string) => (loads as string[]).filter((load) => load === path).length;
    // `photo` and `larger` are asked for once each, `only` three times.
    expect(['photo', 'larger', 'only'].map((name) => timesOf(`/missing/${name}.jpg`))).toEqual([
      1, 1, 3,
    ]);
  });
});

describe('a long list', () => {
  // Without `exact`, 'Pescarul 1' would also find 'Pescarul 10'.
  const card = (number: number) =>
    page.getByRole('cell').filter({ has: page.getByText(`Pescarul ${number}`, { exact: true }) });
  const like = (number: number) => card(number).getByLabel('Apreciere').tap();
  const likes = (number: number) => card(number).getByLabel('Număr de aprecieri').innerText();

  beforeAll(async () => {
    await open('long-list');
    await card(1).waitFor();
  });

  test('a row that went far out of sight comes back as it was, and can still be changed', async () => {
    const before = await likes(2);
    await like(2);
    await soon(async () => expect(await likes(2)).not.toBe(before));
    const liked = await likes(2);
    // Goes far down and back in jumps, so that the first rows leave the view by a long way and
    // have to be shown again.
    for (const top of [3_000, 20_000, 90_000, 20_000, 0]) await scrollList(top);
    // Row 1 began with the same count as row 2 and was not tapped. A like that came back on the
    // wrong row would show here.
    await soon(async () => expect([await likes(1), await likes(2)]).toEqual([before, liked]));
    await like(2);
    await soon(async () => expect(await likes(2)).toContain('2'));
  });

  test('new rows show at the top, and leave reading alone further below', async () => {
    // Gives undefined while the card isn't visible; the comparison then fails and `soon` tries
    // again.
    const top = async (number: number) => (await card(number).boundingBox())?.y;
    const addCard = async () => {
      await page.getByLabel('Captură nouă').tap();
      await page.waitForTimeout(300);
    };
    await scrollList(0);
    await addCard();
    await soon(async () => expect(await top(0)).toBeLessThan(100));
    await scrollList(1500);
    const before = await top(3);
    await addCard();
    // Zero decimal places allow a difference of less than half a pixel.
    await soon(async () => expect(await top(3)).toBeCloseTo(before ?? 0, 0));

    // Emptied and filled again, the list begins at its top.
    for (let taps = 0; taps < 2; taps++) await page.getByLabel('Înapoi').tap();
    // New cards count downwards: 0 and -1 have been added so far, and the next will be -2.
    await card(-1).waitFor();
    await addCard();
    await soon(async () => expect(await top(-2)).toBeLessThan(100));
  });
});

test('a thread starts at its newest comment and loads older ones above', async () => {
  await open('thread');
  // The full stop keeps comment 1 apart from 10 and those after it.
  const newest = page.getByText('Comentariul 1. ');
  await newest.waitFor();
  await page.waitForTimeout(500);
  await soon(async () => expect((await newest.boundingBox())?.y).toBeGreaterThan(600));
  await soon(async () => {
    // Older comments that load above push the reading position down, so each attempt goes to the
    // top again until number 80 is there.
    await scrollList(0);
    expect(await page.getByText('Comentariul 80. ').isVisible()).toBe(true);
  });
  await page.getByText('Nu mai sunt comentarii...').waitFor();
});

test('the foot of a list shows one thing: busy, the end, or an error to tap', async () => {
  await open('list');
  const end = page.getByText('Nu mai sunt ape...');
  const error = page.getByText('Nu există conexiune la internet.');
  const busy = page.getByRole('list').getByRole('progressbar');
  // All three states are compared at once, so a part that should have gone fails the check as much
  // as one that is missing.
  const shows = (...parts: boolean[]) =>
    soon(async () =>
      expect([await busy.isVisible(), await end.isVisible(), await error.isVisible()]).toEqual(
        parts,
      ),
    );

  // Its few rows don't fill the screen: the end is told of, once.
  await page.getByText('end reached: 1').waitFor();
  await page.getByText('Busy').tap();
  await shows(true, false, false);
  await page.getByText('End', { exact: true }).tap();
  await shows(false, true, false);
  await page.getByText('Error').tap();
  await shows(false, false, true);
  // A tap on the error tries again, which shows as busy.
  await error.tap();
  await shows(true, false, false);
  // Going through busy, end and error brought no new rows, so the end must not have been told of
  // again.
  expect(await page.getByText('end reached: 1').isVisible()).toBe(true);
  await page.getByText('Empty').tap();
  await page.getByRole('list').waitFor({ state: 'detached' });
  // The same rows once more, as after a search that is sent twice.
  await page.getByText('Rows').tap();
  await page.getByText('end reached: 2').waitFor();
});

test('what is said about the end of a short thread stands next to it', async () => {
  await open('short-thread');
  // A text that isn't there gives NaN. No comparison with NaN holds, so the check waits for both
  // texts.
  const topOf = async (text: string) => (await page.getByText(text).boundingBox())?.y ?? NaN;
  await soon(async () => {
    const end = await topOf('Nu mai sunt comentarii...');
    expect((await topOf('Unde l-ai prins?')) - end).toBeLessThan(50);
  });
});

describe('text fields', () => {
  const input = (sample: string) => page.getByTestId(sample).getByRole('textbox');

  beforeAll(async () => {
    await open('fields');
  });

  test('an error shows under the field while its owner says so', async () => {
    const error = page.getByTestId('Empty').getByText('Cel puțin 3 caractere.');
    // Types key by key. Two characters are one too few and bring the error; the third, typed
    // below, takes it away.
    await input('Empty').pressSequentially('An');
    await error.waitFor();
    await input('Empty').pressSequentially('a');
    await error.waitFor({ state: 'detached' });
    expect(await input('Empty').inputValue()).toBe('Ana');
  });

  test('a field takes no more than it may, and nothing while disabled', async () => {
    await input('At most 10 characters').pressSequentially('douăsprezece');
    // Of the twelve letters typed, the first ten stay.
    expect(await input('At most 10 characters').inputValue()).toBe('douăspreze');
    expect(await input('Disabled').isEditable()).toBe(false);
  });

  test('a password is shown and hidden by its button', async () => {
    // An input of type password has no textbox role, so `input()` wouldn't find it while it is
    // hidden.
    const field = page.getByTestId('Password').locator('input');
    const isOfType = (type: string) =>
      soon(async () => expect(await field.getAttribute('type')).toBe(type));
    await field.pressSequentially('secret');
    await isOfType('password');
    await page.getByLabel('Arată parola').tap();
    await isOfType('text');
    await page.getByLabel('Ascunde parola').tap();
    await isOfType('password');
    expect(await field.inputValue()).toBe('secret');
  });

  test('a field without an owner keeps what was typed', async () => {
    await input('Search').pressSequentially('șalău');
    expect(await input('Search').inputValue()).toBe('șalău');
  });
});

describe('a small phone', () => {
  beforeAll(() => page.setViewportSize({ width: 360, height: 640 }));
  // The page is shared, so the tests that follow need the usual size back.
  afterAll(() => page.setViewportSize({ width: 390, height: 844 }));

  test.each(['buttons', 'forms', 'navigation', 'cards', 'remarks', 'details'])(
    'shows every word of the %s',
    async (section) => {
      await open(section);
      await page.getByTestId(/./).first().waitFor();
      const cut = await page.evaluate(() => {
        // What can be moved into sight. The towns on a map come some time later.
        const isMovable = (view: Element | null): boolean =>
          view !== null &&
          (getComputedStyle(view).overflowX === 'auto' ||
            view.matches('.leaflet-container') ||
            isMovable(view.parentElement));
        const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
        const found: string[] = [];
        while (texts.nextNode()) {
          // A text node has no box of its own; a range around it can be measured.
          const range = document.createRange();
          range.selectNode(texts.currentNode);
          // On this screen of 360 px, a text whose right edge lies at 372 counts as cut, unless it
          // is in something that scrolls sideways or in a map.
          const isOutside = range.getBoundingClientRect().right > window.innerWidth;
          if (isOutside && !isMovable(texts.currentNode.parentElement))
            found.push(range.toString());
        }
        return found;
      });
      expect(cut).toEqual([]);
    },
  );
});

describe('alerts and sheets', () => {
  beforeAll(async () => {
    await open('modals');
  });

  test('an alert shown while another fades out stays', async () => {
    await page.getByText('Another within the fade').tap();
    const second = page.getByText('A doua');
    await second.waitFor();
    // Gives the first alert time to finish fading. If its end closed whatever alert is open, the
    // second would be gone by now.
    await page.waitForTimeout(600);
    expect(await second.isVisible()).toBe(true);
    await page.getByText('Bine').tap();
    await second.waitFor({ state: 'detached' });
  });

  test('a styled alert shows nothing of the plain one before it', async () => {
    await page.getByText('Error', { exact: true }).tap();
    await page.getByText('Bine').tap();
    // The first one still fades out, and takes no more taps.
    await page.getByText('Eroare').waitFor({ state: 'detached' });
    await page.getByText('Points').tap();
    await page.getByText('Ai câștigat 10 puncte!').waitFor();
    expect(await page.getByText('Eroare').count()).toBe(0);
    await page.getByText('Anulează').tap();
    await page.getByText('Ai câștigat 10 puncte!').waitFor({ state: 'detached' });
  });

  test('a sheet closes when the screen beside it is tapped', async () => {
    const entry = page.getByText('Distribuie');
    await page.getByText('Sheet', { exact: true }).tap();
    await entry.waitFor();
    // A point on the screen outside the sheet, halfway across the width of 390.
    await page.touchscreen.tap(195, 600);
    await entry.waitFor({ state: 'detached' });
  });

  test('a sheet that fades out takes no more taps', async () => {
    await page.getByText('Sheet', { exact: true }).tap();
    const entry = page.getByText('Distribuie');
    await entry.waitFor();
    // Measured once and tapped by coordinates: a locator would wait for the entry to be ready
    // before each tap, while these taps have to land during the fade. Only the first may share,
    // hence 'shared: 1'.
    const box = await entry.boundingBox();
    if (!box) throw new Error('The sheet has no entry.');
    for (let tap = 0; tap < 3; tap++) await page.touchscreen.tap(box.x + 5, box.y + 5);
    await entry.waitFor({ state: 'detached' });
    expect(await page.getByText('shared: 1').isVisible()).toBe(true);
  });
});
