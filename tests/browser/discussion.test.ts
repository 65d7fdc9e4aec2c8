/*
 * Plays comments, likes, reviews and reports through the app's own scenes, often with two people
 * on pages of their own, while the tests read and change the local server's records directly. A
 * test puts its records in place, opens a scene by its address, acts through the visible labels,
 * and then checks the other person's page or what was stored. Several tests hold back a write,
 * lose its answer or cut the connection, to show that what was sent is neither lost nor stored
 * twice. In those the order of steps is the point of the test.
 */
import { randomUUID } from 'node:crypto';
import type { Locator, Page } from 'playwright-core';
import { SceneTag } from '@/core/SceneTag';
import { Feed } from '@/data/models/Feed';
import { Report } from '@/data/models/Report';
import { Review } from '@/data/models/Review';
import texts from '@/localization/ro.json';
import { personOf } from '../../local-backend/duties/people';
import { button } from './support/button';
import { comesToRest } from './support/comesToRest';
import { holdWrites } from './support/holdWrites';
import { loseAnswer } from './support/loseAnswer';
import { sceneAddress } from './support/sceneAddress';
import { scrollBy } from './support/scrollBy';
import { soon } from './support/soon';
import { takenPhoto } from './support/takenPhoto';
import { useSampleApp } from './support/useSampleApp';

const app = useSampleApp();

describe('comments', () => {
  const field = (page: Page) => page.getByLabel(texts['Comments.scene.comment.input.placeholder']);

  /** Of a catch of Ion's, with so many comments by Maria. */
  function startThread(commentCount: number): string {
    const { records } = app.server.services;
    // A new id for each call keeps a thread free of the comments of other tests.
    const id = randomUUID();
    const feed = { uuid: id, type: 'catch' };
    const fields = { ...feed, createdAt: new Date(), user: personOf(records, 'ion') };
    records.commit([{ set: `catches/${id}`, fields }]);
    for (let number = 1; number <= commentCount; number++) {
      // The last comment is one minute old and each earlier one a minute older: of 25, 'Vechi 1'
      // is 25 minutes old. All lie in the past, so whatever is said in a test belongs below them.
      const createdAt = new Date(Date.now() - 60_000 * (commentCount - number + 1));
      const comment = { uuid: randomUUID(), createdAt, text: `Vechi ${number}`, feed };
      const user = personOf(records, 'maria');
      records.commit([{ set: `comments/${comment.uuid}`, fields: { ...comment, user } }]);
    }
    return sceneAddress(SceneTag.CommentsScene, { type: Feed.Type.catch, id });
  }

  /** In the thread, not in the field where it is written. */
  const comment = (page: Page, text: string | RegExp) =>
    page.getByRole('list').last().getByText(text);

  // It searches the comments of all threads, so a text that is counted this way must not be used
  // by another test.
  const storedWith = (text: string) =>
    app.server.services.records.list('comments', { where: [['text', text]] });

  // Ends once the text stands in the thread. The field may still hold it then, so a test that
  // needs an empty field waits for that itself.
  async function say(page: Page, text: string) {
    await field(page).fill(text);
    await button(page, texts['Send.title']).click();
    await comment(page, text).waitFor();
  }

  /** From top to bottom. */
  async function newCommentsOf(page: Page): Promise<string[]> {
    // Only texts that begin with a digit and a dot count, which leaves out 'Vechi 1' and its like.
    // They are sorted by their place on the screen, as the order in the document need not be the
    // order one sees.
    const places = await comment(page, /^\d\./).evaluateAll((comments) =>
      comments.map((one) => ({ text: one.textContent, y: one.getBoundingClientRect().y })),
    );
    return places.sort((one, other) => one.y - other.y).map(({ text }) => text);
  }

  test('a talk stands in its order on both phones, also when a clock is slow and one reads further up', async () => {
    const address = startThread(25);
    const ana = await app.openAs('ana', address);
    const ion = await app.openAs('ion');
    // The clock is set before the app loads, so that the app knows no other time. At 20 minutes
    // slow, a comment dated by this phone would fall beside 'Vechi 6', far above the end of the
    // talk.
    await ion.clock.install({ time: Date.now() - 20 * 60_000 });
    await ion.goto(new URL(address, app.server.url).href);
    for (const page of [ana, ion]) await page.getByText('Vechi 25').waitFor();

    await say(ana, '1. La ce ai prins?');
    // Each waits to see the other's words before answering, which makes the order of the talk
    // certain.
    await comment(ion, '1. ').waitFor();
    await say(ion, '2. La porumb.');
    await comment(ana, '2. ').waitFor();

    const thread = ion.getByRole('list').last();
    await thread.evaluate((list) => list.scrollBy(0, -700));
    // The place is measured only after scrolling has ended; otherwise the movement itself would
    // look like a shift.
    await comesToRest(ion.getByText('Vechi 15'));
    const place = await ion.getByText('Vechi 15').boundingBox();
    await say(ana, '3. Aromat?');
    // No change is expected here, so there is nothing to wait for. The pause gives the new comment
    // time to arrive and push the text away, if it were going to.
    await ion.waitForTimeout(500);
    expect(await ion.getByText('Vechi 15').boundingBox()).toEqual(place);

    await say(ion, '4. Cu usturoi.');
    await comment(ana, '4. ').waitFor();
    const talk = ['1. La ce ai prins?', '2. La porumb.', '3. Aromat?', '4. Cu usturoi.'];
    await soon(async () =>
      expect([await newCommentsOf(ana), await newCommentsOf(ion)]).toEqual([talk, talk]),
    );
    await soon(async () => expect(await field(ion).inputValue()).toBe(''));
    // One's own leads back to the end.
    const topOf = async (part: Locator) => (await part.boundingBox())?.y ?? 0;
    await soon(async () =>
      expect(await topOf(comment(ion, '4. '))).toBeLessThan(await topOf(field(ion))),
    );
  });

  test('a comment whose answer was lost is there once, however often it is sent', async () => {
    const page = await app.openAs('ana', startThread(0));
    // This also puts the cursor in the field: the typing below goes to whatever has the focus.
    await button(page, texts['Comments.scene.no.comments.text']).click();
    await loseAnswer(page, 'comments');
    await page.keyboard.type('Fir întins!');
    await button(page, texts['Send.title']).click();
    await button(page, texts['OK.title']).click();
    // After the failure the text must still be there, as the second attempt sends it without
    // typing it again.
    expect(await field(page).inputValue()).toBe('Fir întins!');

    await page.context().setOffline(false);
    await button(page, texts['Send.title']).click();
    await comment(page, 'Fir întins!').waitFor();
    // The comment was sent twice under the same text, and the second attempt must not add a
    // record.
    expect(storedWith('Fir întins!')).toHaveLength(1);
    await soon(async () => expect(await field(page).inputValue()).toBe(''));
  });

  test('a comment that was sent and left without a signal arrives with it', async () => {
    const page = await app.openAs('ana', startThread(0));
    await button(page, texts['Comments.scene.no.comments.text']).click();
    // The slow answer leaves time to go back and lose the connection while the comment is still on
    // its way.
    app.server.flags.delay = 700;
    await page.keyboard.type('Pe drum.');
    await button(page, texts['Send.title']).click();
    await button(page, texts['Back.accessibility.label']).click();
    await page.context().setOffline(true);
    // The app has to notice the loss before the connection returns, or there would be nothing for
    // it to recover from.
    await page.getByText(texts['No.internet.connection.title']).waitFor();
    await page.context().setOffline(false);
    await soon(() => expect(storedWith('Pe drum.')).toHaveLength(1));
  });

  test('while a comment is sent its field takes no more, and keeps the keyboard', async () => {
    const page = await app.openAs('ana', startThread(1));
    await page.getByText('Vechi 1').waitFor();
    // Writes to the comments wait from here until `letGo` is called, which keeps the sending state
    // open long enough to type into it.
    const letGo = await holdWrites(page, 'comments');
    await field(page).fill('Frumos!');
    await button(page, texts['Send.title']).click();
    await field(page).click();
    await page.keyboard.type(' Și cât');
    expect(await field(page).inputValue()).toBe('Frumos!');
    letGo();
    await comment(page, 'Frumos!').waitFor();
    await soon(async () => expect(await field(page).inputValue()).toBe(''));
    // There is no click before this typing, so it arrives only if the field has kept the focus
    // throughout.
    await page.keyboard.type('Și cât?');
    expect(await field(page).inputValue()).toBe('Și cât?');
  });

  test('a refusal during the logout of its author is told above the sign-in, until it is read', async () => {
    // No catch is stored under this id, so the server has a reason to refuse the comment.
    const catchId = { type: Feed.Type.catch, id: 'gone' };
    const page = await app.openAs('ana', sceneAddress(SceneTag.CommentsScene, catchId));
    await field(page).fill('Bravo!');
    const letGo = await holdWrites(page, 'comments');
    await button(page, texts['Send.title']).click();
    await button(page, texts['Back.accessibility.label']).click();
    await page.getByRole('tab', { name: texts['Main.scene.profile.tab.title'] }).click();
    await button(page, texts['Settings.title']).click();
    await button(page, texts['User.settings.scene.logout.title']).click();
    await button(page, texts['Yes.title']).click();
    // The refusal is let through only after the logout is confirmed, when the scene that sent the
    // comment has long been left.
    letGo();
    await page.getByText(texts['Authentication.scene.login.title']).waitFor();
    await page.getByText(texts['Operation.error.object.not.found']).waitFor();
    await button(page, texts['OK.title']).click();
    // The click succeeds only if nothing covers the button any more, so it also shows that the
    // message is gone.
    await button(page, texts['Authentication.scene.login.title']).click();
  });

  test('one deletes only what one has written', async () => {
    const address = startThread(0);
    const ana = await app.openAs('ana', address);
    await say(ana, 'Bravo!');
    const ion = await app.openAs('ion', address);
    const more = (page: Page) => button(page, texts['More.accessibility.label']);
    await more(ion).click();
    // `count` looks once without waiting. The menu has to be open by then, or a missing delete
    // button would prove nothing.
    await button(ion, texts['Report.title']).waitFor();
    expect(await button(ion, texts['Delete.title']).count()).toBe(0);
    await button(ion, texts['Cancel.title']).click();

    await more(ana).click();
    await button(ana, texts['Delete.title']).click();
    await button(ana, texts['Yes.title']).click();
    // Ion's page was open all along, so the deletion has to reach it without a reload.
    for (const page of [ana, ion]) {
      await button(page, texts['Comments.scene.no.comments.text']).waitFor();
    }
  });
});

test('who likes something comes and goes while the list is open, down to its end', async () => {
  const { records } = app.server.services;
  const id = randomUUID();
  const like = (number: number, createdAt: Date) => {
    // The closing dot keeps the names apart, as a text is matched in part: 'pescar.2.' is not
    // found in 'pescar.25.'.
    const user = { uuid: `angler-${number}`, username: `pescar.${number}.` };
    const fields = { uuid: `like-${number}`, createdAt, user };
    records.commit([{ set: `catches/${id}/likes/${number}`, fields }]);
  };
  for (let number = 1; number <= 25; number++) {
    // Like 1 is 99 minutes old and like 25 is 75, so a higher number means a newer like, and
    // number 26 is newer than all of them.
    like(number, new Date(Date.now() - 60_000 * (100 - number)));
  }
  const page = await app.openAs(
    'ana',
    sceneAddress(SceneTag.LikesScene, { id, type: Feed.Type.catch }),
  );
  await page.getByText('pescar.25.').first().waitFor();
  like(26, new Date());
  // One of these is near the newest and seen to vanish; the other is the oldest, whose absence can
  // be judged only at the end of the list.
  records.commit([{ delete: `catches/${id}/likes/24` }, { delete: `catches/${id}/likes/1` }]);
  await page.getByText('pescar.26.').first().waitFor();
  await page.getByText('pescar.24.').first().waitFor({ state: 'detached' });

  const list = page.getByRole('list').last();
  const end = page.getByText(texts['Likes.scene.no.more.items.text']);
  // Each attempt scrolls a little further before it looks, so the list can load more on the way
  // down.
  await soon(async () => {
    await scrollBy(list, 300);
    expect(await end.isVisible()).toBe(true);
  });
  await page.getByText('pescar.2.').first().waitFor();
  // The end has been reached and the neighbour is shown, so a count of zero means removed and not
  // merely still to load.
  expect(await page.getByText('pescar.1.').count()).toBe(0);
});

test('a review with stars and photos counts for the water, and brings points', async () => {
  const { records } = app.server.services;
  const id = 'new-water';
  records.commit([{ set: `fishing_waters/${id}`, fields: { uuid: id, name: 'Balta Nouă' } }]);
  const address = sceneAddress(SceneTag.ReviewsScene, { type: Review.Type.fishingWater, id });
  const [ana, ion] = [await app.openAs('ana', address), await app.openAs('ion', address)];
  // Ion's scene must be open before the review is written, so that the review has to reach a page
  // already in use.
  await button(ion, texts['Add.review.title']).waitFor();

  await button(ana, texts['Add.review.title']).click();
  const save = button(ana, texts['Save.title']);
  await save.waitFor();
  expect(await save.isDisabled()).toBe(true);
  await ana.getByRole('radio', { name: '5 din 5' }).click();
  // The second choice replaces the first: the rating expected below is 4, not 5 and not a mean of
  // the two.
  await ana.getByRole('radio', { name: '4 din 5' }).click();
  await ana.getByLabel(texts['Add.review.scene.description.title']).fill('Apă curată.');
  await button(ana, texts['Add.image.title']).first().click();
  const chooser = ana.waitForEvent('filechooser');
  await button(ana, texts['Photo.library.title']).click();
  await (await chooser).setFiles([await takenPhoto(), await takenPhoto()]);
  // A second delete button means that both photos have been taken in before saving.
  await button(ana, texts['Delete.title']).nth(1).waitFor();
  // Two quick presses must still make one review, which the `reviewCount` of 1 confirms.
  await save.dblclick();
  await ana.getByText(texts['Experience.share.review.alert.message']).waitFor();
  await button(ana, texts['Cancel.title']).click();

  for (const page of [ana, ion]) {
    await page.getByText('Apă curată.').waitFor();
    await page.getByText('4,0', { exact: true }).waitFor();
    const photos = button(page, texts['Image.accessibility.label']);
    await soon(async () => expect(await photos.count()).toBe(2));
  }
  // The record is read directly and only once, so the server gets to finish its work first.
  await app.server.settle();
  expect(records.get(`fishing_waters/${id}`)).toMatchObject({ rating: 4, reviewCount: 1 });
});

test('a report is stored once, whatever happens to the connection', async () => {
  const { records } = app.server.services;
  const entity = new Report.Entity('reported-catch', Report.Reason.Type.catch);
  const page = await app.openAs('ana', sceneAddress(SceneTag.ReportEntityScene, { entity }));
  const send = button(page, texts['Report.title']);
  const reasons = page.getByRole('checkbox');
  await reasons.nth(2).click();
  await reasons.nth(0).press('Space');

  // The first attempt fails before it reaches the server. The second fails after it, with only the
  // answer lost, so the third meets a report that may already be stored.
  await page.context().setOffline(true);
  await send.click();
  await button(page, texts['OK.title']).click();
  await page.context().setOffline(false);
  await loseAnswer(page, 'reports');
  await send.click();
  await button(page, texts['OK.title']).click();
  await page.context().setOffline(false);
  // The text is added only for the last attempt; finding it in the single report shows that this
  // attempt was not dropped as a repeat.
  await page.getByPlaceholder(texts['Report.entity.scene.details.placeholder']).fill('Poza mea!');
  await send.click();
  await send.waitFor({ state: 'detached' });

  const reports = records.list('reports', { where: [['entityUuid', entity.uuid]] });
  const [first, , third] = records.list('report_reasons/catch/reasons', {
    orderBy: [['index', 'asc']],
  });
  // Matching against an array also fixes its length, so a second report would fail here. The
  // reasons are expected in the order of their index, although the third was ticked first.
  expect(reports.map(({ fields }) => fields)).toMatchObject([
    { text: 'Poza mea!', reasons: [{ uuid: first?.id }, { uuid: third?.id }] },
  ]);
});
