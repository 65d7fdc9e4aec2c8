/*
 * Checks the lists of people: whom one follows, who follows, who was searched for and who is
 * blocked. Relations are either written straight into the backend or made through a second page,
 * and lists that are already open have to follow. The later tests break the connection around an
 * unblocking, so that what the app believes and what the server holds differ for a while, and then
 * check that both come together again.
 */
import { OwnerType } from '@/core/OwnerType';
import { SceneTag } from '@/core/SceneTag';
import texts from '@/localization/ro.json';
import { personOf } from '../../local-backend/duties/people';
import { waterNamed } from '../../local-backend/sample-world/places';
import { button } from './support/button';
import { loseAnswer } from './support/loseAnswer';
import { sceneAddress } from './support/sceneAddress';
import { soon } from './support/soon';
import { stackOf } from './support/stackOf';
import { useSampleApp } from './support/useSampleApp';

const app = useSampleApp();

/** As the app writes it when somebody follows or blocks somebody else. */
function relate(collection: string, uid: string, createdAt = new Date()) {
  const { records } = app.server.services;
  // The person's uid names the record, so relating the same two again replaces it instead of
  // adding another. The date can be chosen to give lists a fixed order.
  const fields = { ...personOf(records, uid), createdAt, updatedAt: createdAt };
  records.commit([{ set: `${collection}/${uid}`, fields }]);
}

test('whom and what one follows is listed as it changes, and so are followers', async () => {
  const { id } = waterNamed('Lacul Siutghiol');
  const following = await app.openAs('ana', sceneAddress(SceneTag.FollowingScene, { id: 'ana' }));
  await button(following, 'Ion Popa').waitFor();
  // Only the other person's followers are written. Ana's open list has to show the new name and
  // the count without being opened again.
  relate('users/pescar05/followers', 'ana');
  await button(following, 'Ioana Șerban').waitFor();
  await button(following, 'Utilizatori (3)').waitFor();
  await button(following, /^Corpuri de apă \(\d\)$/).click();
  await button(following, 'Lacul Snagov').waitFor();

  const water = await app.openAs(
    'ana',
    sceneAddress(SceneTag.FishingWaterDetailsScene, { fishingWaterId: id }),
  );
  // Done in a second page, while the first one keeps the list open and has to gain and later lose
  // the lake.
  await button(water, texts['Follow.title']).click();
  await button(following, 'Lacul Siutghiol').waitFor();

  // One's own row leads nowhere; everybody else's leads to them.
  const followers = await app.openAs(
    'ana',
    sceneAddress(SceneTag.FollowersScene, { id, type: OwnerType.fishingWater }),
  );
  // The row is awaited by its user name before buttons are counted, as a list that hasn't loaded
  // has no button either.
  await followers.getByText('ana.pop').waitFor();
  expect(await button(followers, 'Ana Pop').count()).toBe(0);
  await followers.context().close();

  await button(water, texts['Unfollow.title']).click();
  await button(water, texts['Yes.title']).click();
  await button(following, 'Lacul Siutghiol').waitFor({ state: 'detached' });
});

test('one finds oneself among those whom somebody else follows, in a row that leads nowhere', async () => {
  relate('users/ana/followers', 'ion');
  const page = await app.openAs('ana', sceneAddress(SceneTag.FollowingScene, { id: 'ion' }));
  // Her own row has to be there as text before the missing button proves anything.
  await page.getByText('ana.pop').waitFor();
  expect(await button(page, 'Ana Pop').count()).toBe(0);
});

test('a list that waits for a person can be asked for again', async () => {
  const { records } = app.server.services;
  // Nobody has this id yet, so the scene opens with an error. The person is written only after
  // that has been dismissed.
  const page = await app.openAs('ana', sceneAddress(SceneTag.FollowingScene, { id: 'late' }));
  await button(page, texts['OK.title']).click();
  records.commit([{ set: 'users/late', fields: { uuid: 'late', followingCount: 1 } }]);
  relate('users/late/following', 'ion', new Date(0));
  // The error's text is itself the button that asks again.
  await button(page, texts['Operation.error.object.not.found']).click();
  await button(page, 'Ion Popa').waitFor();
  await button(page, 'Utilizatori (1)').waitFor();
});

test('people are found by what was sent, whatever is typed meanwhile', async () => {
  const page = await app.openAs('ana', sceneAddress(SceneTag.SearchUsersScene));
  const field = page.getByLabel(texts['Search.users.scene.input.placeholder']);
  // Written in small letters and without the comma below the S, and it still has to find "Șerban".
  await field.fill('serban');
  await field.press('Enter');
  await button(page, 'Ioana Șerban').waitFor();

  // Keeps the second search under way while the field is already changed to "Popa Mihai". The
  // result has to belong to "Popa", which was sent, so Mihai Ionescu may not appear.
  app.server.flags.delay = 500;
  await field.fill('Popa');
  await field.press('Enter');
  await field.fill('Popa Mihai');
  const found = button(page, 'Ion Popa');
  await found.waitFor();
  // The part of the name that was searched for is set in a heavier font, which shows in the font's
  // name.
  const weights = await found
    .getByText('Popa', { exact: true })
    .evaluate((name) => getComputedStyle(name).fontFamily);
  expect(weights).toContain('ExtraBold');
  expect(await button(page, 'Mihai Ionescu').count()).toBe(0);
  await page.getByRole('progressbar').waitFor({ state: 'detached' });
});

test('who unblocks a whole page gets the next one', async () => {
  const { records } = app.server.services;
  for (let number = 1; number <= 21; number++) {
    // Padded to two digits, as in pescar01 to pescar21, to match the ids in the sample world. The
    // dates lie one day apart, so no two are equal.
    const uid = `pescar${String(number).padStart(2, '0')}`;
    relate('users/ion/blocked_users', uid, new Date(2026, 0, number));
  }
  const page = await app.openAs('ion', sceneAddress(SceneTag.BlockedUsersScene));
  // The locator is looked up anew at each click, so it means whichever row is first by then.
  const unblock = button(page, texts['Unblock.title']).first();
  const confirm = async () => {
    await unblock.click();
    await button(page, texts['Yes.title']).click();
  };
  await unblock.waitFor();
  // An unblocking without a connection has to fail and change nothing, which is why the loop below
  // still starts from 21.
  await page.context().setOffline(true);
  await confirm();
  await button(page, texts['OK.title']).click();
  await page.context().setOffline(false);

  for (let left = 21; left > 0; left--) {
    await confirm();
    // Each removal has to reach the backend before the next one starts: 20 are left after the
    // first round and none after the last.
    await soon(() => expect(records.list('users/ion/blocked_users')).toHaveLength(left - 1));
  }
  await page.getByText(texts['Blocked.users.scene.no.items.text']).waitFor();
});

test('who was unblocked without an answer leaves the list once the line is back', async () => {
  relate('users/mihai/blocked_users', 'ion');
  const page = await app.openAs('mihai', sceneAddress(SceneTag.BlockedUsersScene));
  await button(page, texts['Unblock.title']).click();
  // The server carries out the unblocking, but the app never hears of it. The row therefore stays
  // at first, and goes once the connection is back and the list is up to date.
  await loseAnswer(page, 'users');
  await button(page, texts['Yes.title']).click();
  await button(page, texts['OK.title']).click();
  await button(page, 'Ion Popa').waitFor();
  await page.unrouteAll();
  await page.context().setOffline(false);
  await page.getByText(texts['Blocked.users.scene.no.items.text']).waitFor();
});

test('who is blocked again stays blocked, though an unblocking still waits for the line', async () => {
  relate('users/elena/blocked_users', 'ion');
  const page = await app.openAs('elena');
  await page.getByRole('cell').first().waitFor();
  const stack = await stackOf(page);
  // Pushed within the running app instead of opened by its address, so that the unblocking which
  // still waits isn't lost by loading the page anew.
  await stack.evaluate((moves, scene) => moves.push(scene, {}), SceneTag.BlockedUsersScene);
  const unblock = button(page, texts['Unblock.title']);
  const back = button(page, texts['Back.accessibility.label']);
  const commits: string[] = [];
  // The first commit is held until the scene has been left, then carried out on the server, with
  // its answer withheld. To the app it has failed, though the block is gone. Later commits pass
  // through untouched.
  await page.route(/documents:commit/, async (route) => {
    // A commit that deletes something is an unblocking, any other counts as a block.
    commits.push(route.request().postData()?.includes('"delete"') ? 'unblock' : 'block');
    if (commits.length > 1) return route.continue();
    await back.waitFor({ state: 'detached' });
    await route.fetch();
    await route.abort();
  });
  // The app doesn't find out that the line is back.
  await page.route(
    ({ pathname }) => pathname === '/',
    (route) => route.abort(),
  );
  await unblock.click();
  await button(page, texts['Yes.title']).click();
  await back.click();
  // Shows that the first unblocking has reached the records, although its request was aborted for
  // the app.
  await soon(() =>
    expect(app.server.services.records.list('users/elena/blocked_users')).toEqual([]),
  );

  const userId = 'ion';
  await stack.evaluate((moves, [scene, its]) => moves.push(scene, its), [
    SceneTag.UserProfileScene,
    { userId },
  ] as const);
  await button(page, texts['More.accessibility.label']).last().click();
  await button(page, texts['Block.title']).click();
  await button(page, texts['Yes.title']).click();
  await unblock.waitFor();
  // The repeated unblocking has to be sent before the new block. In the opposite order it would
  // delete the block that the user has just made.
  expect(commits).toEqual(['unblock', 'unblock', 'block']);
});
