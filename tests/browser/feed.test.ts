/*
 * Drives the feed in real browser pages while the records behind it change. A test opens pages
 * through the shared `app`, then commits records straight to its server or acts in a page, and
 * waits for the outcome to show. Updates arrive in their own time, so outcomes are awaited on a
 * locator or tried again inside `soon`. Reading a whole feed takes scrolling: `namesInFeed` walks
 * from the top to the end and gathers what `namesInView` finds at each stop.
 */
import { randomUUID } from 'node:crypto';
import { subMinutes } from 'date-fns';
import type { Locator, Page } from 'playwright-core';
import { SceneTag } from '@/core/SceneTag';
import texts from '@/localization/ro.json';
import type { Fields } from '../../local-backend/database/records';
import { personOf } from '../../local-backend/duties/people';
import { button } from './support/button';
import { sceneAddress } from './support/sceneAddress';
import { scrollBy } from './support/scrollBy';
import { soon } from './support/soon';
import { useSampleApp } from './support/useSampleApp';
import { watchRenders } from './support/watchRenders';

const app = useSampleApp();

/** They move by themselves, every few seconds. */
const MOVING = [
  texts['Announcements.accessibility.label'],
  texts['Feed.floating.button.accessibility.label'],
  texts['Feed.scene.floating.button.text'],
];

/**
 * The first list in the document counts as the feed, so a list placed before it would redirect the
 * scrolling and reading done here.
 */
const feedOf = (page: Page) => page.getByRole('list').first();
/**
 * A string in `hasText` matches any part of the cell's text, ignoring case. A card can therefore
 * be found by its author's name as well as by its description, as the test about blocking does.
 */
const card = (page: Page, text: string) => page.getByRole('cell').filter({ hasText: text });
const tab = (page: Page, title: string) => page.getByRole('tab', { name: title });

const likeButton = (place: Locator) => button(place, texts['Like.accessibility.label']);
const likesOf = (place: Locator) => button(place, texts['Like.count.accessibility.label']);

const scroll = (page: Page, distance: number) => scrollBy(feedOf(page), distance);

/** As far as it takes until that shows. */
const scrollTo = (page: Page, view: Locator) =>
  soon(async () => {
    // Each new attempt scrolls another 500 px, so it is the retrying that moves the list on.
    await scroll(page, 500);
    expect(await view.isVisible()).toBe(true);
  });

/**
 * Only builds the fields and writes nothing. The caller chooses the path, so the same shape serves
 * `catches` and a follower's own feed. The default for `createdAt` is taken anew at each call.
 */
function catchOf(author: string, description: string, createdAt = new Date()): Fields {
  const user = personOf(app.server.services.records, author);
  const uuid = randomUUID();
  return { uuid, type: 'catch', createdAt, description, user, likeCount: 0, commentCount: 0 };
}

function publish(author: string, description: string): string {
  const fields = catchOf(author, description);
  const path = `catches/${fields.uuid}`;
  app.server.services.records.commit([{ set: path, fields }]);
  return path;
}

/** From top to bottom. */
async function namesInView(page: Page): Promise<string[]> {
  const names = feedOf(page).getByText(/^Captura \d+\.$/);
  // All positions are read in one go inside the page, so the list cannot move between two of them.
  const places = await names.evaluateAll((elements) =>
    elements.map((element) => ({
      text: element.textContent,
      y: element.getBoundingClientRect().y,
    })),
  );
  // The document may hold rows that lie outside the view, and in another order than on the screen.
  // Position decides both which names count and how they are sorted.
  return places
    .filter(({ y }) => y > 0 && y < 844)
    .sort((one, other) => one.y - other.y)
    .map(({ text }) => text);
}

/** Reads the list from its top to its end. */
async function namesInFeed(page: Page): Promise<string[]> {
  const end = page.getByText(texts['Feed.scene.no.more.items.text']);
  // The distance is far longer than the list, so it ends at the top wherever reading began.
  await scroll(page, -100_000);
  // A set keeps the order in which names were first added. If one view shows 37, 36, 35 and the
  // next 36, 35, 34, the result is 37, 36, 35, 34.
  const seen = new Set(await namesInView(page));
  await soon(async () => {
    // A step of 600 is shorter than the view of 844, so two readings overlap by 244 px and no row
    // slips through between them.
    await scroll(page, 600);
    for (const text of await namesInView(page)) seen.add(text);
    // While the closing text isn't drawn yet this gives an empty array. `tops[0]` is then
    // undefined, the check fails and the next attempt scrolls on.
    const tops = await end.evaluateAll((all) => all.map((one) => one.getBoundingClientRect().y));
    expect(tops[0]).toBeLessThan(844);
  });
  return [...seen];
}

test('every card is there once, from the newest to the oldest, while some come and go', async () => {
  const { records } = app.server.services;
  const feed = 'users/elena/following_feeds';
  const start = new Date();
  const name = (number: number) => `Captura ${String(number).padStart(2, '0')}.`;
  const add = (number: number) => {
    // A higher number is a newer card: 1 was made 99 minutes before the start and 35 was made 65
    // minutes before it. 36 and 37 get the present time and so belong at the top.
    const createdAt = number > 35 ? new Date() : subMinutes(start, 100 - number);
    const fields = catchOf('ion', name(number), createdAt);
    records.commit([{ set: `${feed}/${number}`, fields }]);
  };
  const remove = (number: number) => records.commit([{ delete: `${feed}/${number}` }]);
  for (let number = 1; number <= 35; number++) add(number);

  const page = await app.openAs('elena');
  await button(page, texts['Feed.scene.following.title']).click();
  // The changes below have to meet a list that is already on the screen, not one that is still
  // loading.
  await card(page, name(35)).waitFor();
  add(36);
  remove(33);
  remove(20);
  await scrollTo(page, page.getByText(texts['Feed.scene.no.more.items.text']));
  add(37);
  remove(5);
  await page.waitForTimeout(300);

  // Counts down from 37 to 1. Without the three that were removed, 34 names are expected.
  const numbers = Array.from({ length: 37 }, (_, index) => 37 - index);
  const left = numbers.filter((number) => ![33, 20, 5].includes(number));
  await soon(async () => expect(await namesInFeed(page)).toEqual(left.map(name)));
});

test('who follows people reads all they wrote, also what comes late, until unfollowing', async () => {
  const { accounts, records } = app.server.services;
  // New people, so that Vlad follows nobody at first and the two others have written nothing but
  // what is added here.
  for (const uid of ['vlad', 'petre', 'sorin']) {
    accounts.create({ uid, email: `${uid}@lumaro.test`, password: 'parola1' });
    records.commit([{ set: `users/${uid}`, fields: { uuid: uid, firstName: uid } }]);
  }
  const start = new Date();
  const name = (minutes: number) => `Captura ${minutes}.`;
  const write = (author: string, minutes: number[]) => {
    for (const ago of minutes) {
      const fields = catchOf(author, name(ago), subMinutes(start, ago));
      records.commit([{ set: `catches/${fields.uuid}`, fields }]);
    }
  };
  // Petre's are the even minutes from 10 to 64, Sorin's are odd ones in between. No two catches
  // share a minute, so the merged order is definite. Of the later ones, 5 and 7 go to the top,
  // while 33 and 41 go between cards that are already listed.
  const petre = Array.from({ length: 28 }, (_, index) => 10 + 2 * index);
  const sorin = [11, 15, 37, 63];
  write('petre', petre);
  write('sorin', sorin);

  const feed = await app.openAs('vlad');
  await button(feed, texts['Feed.scene.following.title']).click();
  // The feed is open, and empty, before anybody is followed. What shows later has to reach it
  // while it stays open.
  await feed.getByText(texts['Feed.scene.no.more.items.text']).waitFor();
  // A second session of the same person. Following happens here, so the feed page can't learn of
  // it from its own taps.
  const otherPhone = await app.openAs('vlad');
  const pressAt = async (userId: string, title: string) => {
    const address = sceneAddress(SceneTag.UserProfileScene, { userId });
    await otherPhone.goto(new URL(address, app.server.url).href);
    await button(otherPhone, title).last().click();
  };
  const expectFeed = async (...minutes: number[]) => {
    await app.server.settle();
    await feed.waitForTimeout(500);
    // Fewer minutes ago means newer, so rising numbers are the order of the feed. `minutes` is a
    // rest parameter and thus a new array: sorting it leaves `petre` and `sorin` as they are.
    const names = minutes.sort((one, other) => one - other).map(name);
    await soon(async () => expect(await namesInFeed(feed)).toEqual(names));
  };
  await pressAt('petre', texts['Follow.title']);
  await card(feed, name(10)).waitFor();
  await pressAt('sorin', texts['Follow.title']);
  await card(feed, name(11)).waitFor();
  await expectFeed(...petre, ...sorin);
  // Written without a signal, and sent later.
  write('petre', [7, 33]);
  write('sorin', [5, 41]);
  await expectFeed(...petre, 7, 33, ...sorin, 5, 41);
  await pressAt('petre', texts['Unfollow.title']);
  await button(otherPhone, texts['Yes.title']).click();
  // The title turns back once the unfollowing is done. Only then is the feed expected to hold just
  // 5, 11, 15, 37, 41 and 63.
  await button(otherPhone, texts['Follow.title']).waitFor();
  await expectFeed(...sorin, 5, 41);
});

test('what others add is announced; a dot waits on the tab', async () => {
  const page = await app.openAs('ana');
  await page.getByRole('cell').first().waitFor();
  const banner = button(page, texts['Feed.scene.new.catch.added.text']);
  // The dot is recognised by its colour. Browsers give computed colours in this notation, so
  // another shade of red in the app needs the same change here.
  const dots = () =>
    tab(page, texts['Main.scene.feed.tab.title']).evaluate(
      (element) =>
        [...element.querySelectorAll('div')].filter(
          (part) => getComputedStyle(part).backgroundColor === 'rgb(197, 44, 44)',
        ).length,
    );

  publish('ana', 'Asta e a mea.');
  // Waiting for the card first gives the zero below its meaning: the page knows of the new catch
  // and still shows no banner.
  await card(page, 'Asta e a mea.').waitFor();
  expect(await banner.count()).toBe(0);

  // Away from the top, a catch by somebody else is offered by the banner, and a click on it leads
  // up to the new card.
  await scroll(page, 2000);
  publish('ion', 'Știucă la răsărit.');
  await banner.click();
  await card(page, 'Știucă la răsărit.').waitFor();
  await soon(async () => expect([await banner.count(), await dots()]).toEqual([0, 0]));

  await tab(page, texts['Main.scene.profile.tab.title']).click();
  publish('ion', 'Încă una.');
  // Several nested parts may have the colour, so the check is for some, not for one.
  await soon(async () => expect(await dots()).not.toBe(0));
  await tab(page, texts['Main.scene.feed.tab.title']).click();
  await soon(async () => expect(await dots()).toBe(0));
});

test('the bar leaves who reads on, and comes back with the first step back', async () => {
  const page = await app.openAs('ana');
  await page.getByRole('cell').first().waitFor();
  const bar = button(page, texts['Best.catches.accessibility.label']);
  await scroll(page, 900);
  await bar.waitFor({ state: 'detached' });
  await page.waitForTimeout(300);
  // A step of 60 px is enough, although the list is still about 840 px from its top.
  await scroll(page, -60);
  await bar.waitFor();
});

test('the bar stays where it is when cards above come, grow or go', async () => {
  const path = publish('ion', 'Clean la muscă.');
  const page = await app.openAs('ana');
  const bar = button(page, texts['Best.catches.accessibility.label']);
  const offset = () => feedOf(page).evaluate((list) => list.scrollTop);
  const { records } = app.server.services;
  // A change above the reader makes the list correct its own offset. Waiting until the offset
  // differs proves that the change has arrived; otherwise the bar could be checked too early. The
  // pause then leaves the bar time to react wrongly.
  const afterMove = async (change: () => void) => {
    const before = await offset();
    change();
    await soon(async () => expect(await offset()).not.toBe(before));
    await page.waitForTimeout(300);
  };

  // Just out of sight the card is drawn, and so measured, anew.
  await card(page, 'Clean la muscă.').waitFor();
  // The lower edge of the card, measured from the top of the window, is the distance that takes
  // all of it past that edge.
  const { y, height } = (await card(page, 'Clean la muscă.').boundingBox()) ?? { y: 0, height: 0 };
  await scroll(page, y + height);
  await bar.waitFor({ state: 'detached' });
  await scroll(page, -20);
  await bar.waitFor();
  // The list notes which card is the first in sight once it rests.
  await page.waitForTimeout(300);
  await afterMove(() => {
    // Five times the text makes the card higher. The offset grows as if somebody read on, which
    // would hide the bar if the list's own correction were taken for scrolling.
    const description = 'Clean la muscă, pe Someș. '.repeat(5);
    records.commit([{ update: path, changes: { description } }]);
  });
  expect(await bar.count()).toBe(1);
  await afterMove(() => publish('ion', 'Mreană la muscă.'));
  expect(await bar.count()).toBe(1);

  // Now the other way round: with the bar hidden, a deleted card makes the offset shrink. Taken
  // for a step back, that would bring the bar in.
  await scroll(page, 20);
  await bar.waitFor({ state: 'detached' });
  await afterMove(() => records.commit([{ delete: path }]));
  expect(await bar.count()).toBe(0);
});

describe('a like', () => {
  let catchPath: string;
  let text: string;

  beforeEach(() => {
    // A random number gives the card a text of its own, so `card` finds this one alone.
    text = `Crap de ${Math.random()} kg`;
    catchPath = publish('ion', text);
  });

  test('of somebody else draws one card anew, and nothing else', async () => {
    const [ana, mihai] = await Promise.all([app.openAs('ana'), app.openAs('mihai')]);
    const drawnParts = await watchRenders(mihai);
    await likesOf(card(mihai, text)).waitFor();
    const drawn = async () => (await drawnParts()).filter((part) => !MOVING.includes(part));
    // The page has to come to rest first, or what is still being drawn after loading would be
    // counted with the like.
    await soon(async () => {
      await mihai.waitForTimeout(1000);
      expect(await drawn()).toEqual([]);
    });
    await likeButton(card(ana, text)).click();
    await likesOf(card(mihai, text)).getByText('O apreciere').waitFor();
    // Exact equality covers both halves of the claim: the card is drawn a single time, and no
    // other part is listed with it.
    expect(await drawn()).toEqual([texts['Catch.cell.accessibility.label']]);
  });

  test('counts once, also when it is given on two phones at once', async () => {
    const phones = await Promise.all([app.openAs('ana'), app.openAs('ana')]);
    const cards = phones.map((phone) => card(phone, text));
    // Both buttons are ready before either is clicked, so that the two likes go out as close
    // together as possible.
    await Promise.all(cards.map((place) => likeButton(place).waitFor()));
    await Promise.all(cards.map((place) => likeButton(place).click()));
    await Promise.all(cards.map((place) => likesOf(place).getByText('O apreciere').waitFor()));
    await app.server.settle();
    expect(app.server.services.records.get(catchPath)?.likeCount).toBe(1);
    expect(await phones[0]?.getByText(texts['Error.title'], { exact: true }).count()).toBe(0);

    // Both know that it is liked: the next tap takes it back.
    const [first, second] = cards;
    if (!first || !second) return;
    // The tap is made on one phone and read on the other, which has to hear of it from the server.
    await likeButton(second).click();
    await likesOf(first).getByText('Nicio apreciere').waitFor();
  });
});

test('who is blocked disappears, and comes back when forgiven', async () => {
  const { records } = app.server.services;
  publish('mihai', 'Pe malul lui Mihai.');
  const page = await app.openAs('ana');
  await card(page, 'Pe malul lui Mihai.').waitFor();
  const blocked = 'users/ana/blocked_users/mihai';
  const user = { ...personOf(records, 'mihai'), createdAt: new Date(), updatedAt: new Date() };
  records.commit([{ set: blocked, fields: user }]);
  await card(page, 'Pe malul lui Mihai.').waitFor({ state: 'detached' });
  await page.reload();
  // Some card must be there before the count, or zero would also be true of a feed that is still
  // empty.
  await page.getByRole('cell').first().waitFor();
  expect(await card(page, 'Mihai Ionescu').count()).toBe(0);
  records.commit([{ delete: blocked }]);
  await card(page, 'Pe malul lui Mihai.').waitFor();
});

test('without a connection the feed says so, and goes on where it was', async () => {
  const page = await app.openAs('ana');
  await page.getByRole('cell').first().waitFor();
  const error = button(page, texts['Operation.error.no.internet.connection']);
  await page.context().setOffline(true);
  await button(page, texts['Feed.scene.following.title']).click();
  await error.waitFor();
  // This feed had not been opened while there was a connection, so there are no cards to keep
  // showing.
  await soon(async () => expect(await page.getByRole('cell').count()).toBe(0));
  await button(page, texts['Feed.scene.all.title']).click();
  // The other feed keeps its loaded cards. The error only shows further down, where more would
  // have to be fetched.
  await scrollTo(page, error);

  await page.context().setOffline(false);
  // Nothing is tapped here: the error has to go by itself when the connection is back.
  await error.waitFor({ state: 'detached' });
  publish('ion', 'Iar avem semnal.');
  await scroll(page, -100_000);
  await card(page, 'Iar avem semnal.').waitFor();
});

test('the announcements take turns', async () => {
  const page = await app.openAs('ana');
  const pages = page.getByLabel(texts['Announcements.accessibility.label']).getByRole('button');
  await pages.first().waitFor();
  const places = () => pages.evaluateAll((all) => all.map((one) => one.getBoundingClientRect().x));
  // Three pages stand side by side, each 390 px wide. One turn moves them all a full width to the
  // left, from 0, 390, 780 to -390, 0, 390.
  await soon(async () => expect(await places()).toEqual([0, 390, 780]));
  await soon(async () => expect(await places()).toEqual([-390, 0, 390]));
});

test('the best catches say of which week and month; their author leads to the own profile', async () => {
  const path = publish('ana', 'Cea mai frumoasă.');
  const images = [{ uuid: 'photo' }];
  // The likes of something new are counted.
  await app.server.settle();
  // Has to follow the settling: a count that the server made afterwards could replace the 1000
  // likes.
  app.server.services.records.commit([{ update: path, changes: { likeCount: 1000, images } }]);
  const page = await app.openAs('ana');
  await button(page, texts['Best.catches.accessibility.label']).click();
  await page.getByText(texts['Best.catches.scene.title'], { exact: true }).waitFor();
  const best = card(page, 'Cea mai frumoasă.');
  // The first day names its month and year only where needed: '03 - 09 martie 2025', '28 aprilie -
  // 04 mai 2025' and '29 decembrie 2025 - 04 ianuarie 2026' all match.
  await best.getByText(/^\d\d( \S+)?( \d{4})? - \d\d \S+ \d{4}$/).waitFor();
  await button(page, texts['Best.catches.scene.monthly.catches.title']).click();
  const month = new Intl.DateTimeFormat('ro', { month: 'long', year: 'numeric' });
  await best.getByText(month.format(new Date()), { exact: true }).waitFor();

  await button(best, texts['Avatar.image.accessibility.label']).click();
  const profile = tab(page, texts['Main.scene.profile.tab.title']);
  // The author is the reader, so the avatar selects the profile tab instead of opening a page
  // about somebody else.
  await soon(async () => expect(await profile.getAttribute('aria-selected')).toBe('true'));
});
