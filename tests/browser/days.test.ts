import type { Locator, Page } from 'playwright-core';
import { OwnerType } from '@/core/OwnerType';
import { SceneTag } from '@/core/SceneTag';
import { SelectionType } from '@/core/SelectionType';
import texts from '@/localization/ro.json';
import words from '@/platform/texts.json';
import { personOf } from '../../local-backend/duties/people';
import { loseAnswer } from './support/loseAnswer';
import { stackOf } from './support/stackOf';
import { takenPhoto } from './support/takenPhoto';
import { useSampleApp } from './support/useSampleApp';

const app = useSampleApp();

const BACK = texts['Back.accessibility.label'];
const NO_SIGNAL = texts['Operation.error.no.internet.connection'];
const PROFILE = texts['Main.scene.profile.tab.title'];

const button = (place: Page | Locator, name: string | RegExp) =>
  place.getByRole('button', { name, exact: true }).last();
const press = (page: Page, name: string) => button(page, name).click();
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const write = (page: Page, field: string, text: string) =>
  page.getByLabel(field, { exact: true }).last().fill(text);
const card = (page: Page, text: string) => page.getByRole('cell').filter({ hasText: text }).last();

const siutghiol = { latitude: 44.2467, longitude: 28.6106 };

async function openCatchForm(page: Page) {
  await press(page, texts['Main.scene.add.tab.title']);
  await press(page, texts['Main.scene.add.catch.action.title']);
}

async function pickPhoto(page: Page) {
  await press(page, texts['Add.image.title']);
  const chooser = page.waitForEvent('filechooser');
  await press(page, texts['Photo.library.title']);
  await (await chooser).setFiles([await takenPhoto(siutghiol)]);
}

async function chooseCarp(page: Page) {
  await write(page, texts['Choose.species.scene.placeholder'], 'crap');
  await page.getByRole('radio', { name: 'Crap', exact: true }).click();
  await press(page, texts['Choose.title']);
}

async function comeIntoView(page: Page, isVisible: boolean) {
  await page.evaluate(
    (value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    },
    isVisible ? 'visible' : 'hidden',
  );
}

test("a newcomer's first day", async () => {
  const ana = await app.openAs('ana');
  await tab(ana, PROFILE);
  await press(ana, texts['My.profile.scene.all.catches.title']);
  await press(ana, texts['Share.accessibility.label']);
  const link = await ana.getByRole('dialog').getByRole('link').getAttribute('href');
  await press(ana, words.cancel);
  await press(ana, BACK);

  // The link brings somebody new, and still leads to the catch.
  const vlad = await app.openPage(link ?? '');
  await press(vlad, texts['Onboarding.scene.next.title']);
  await press(vlad, texts['Onboarding.scene.next.title']);
  await press(vlad, texts['Onboarding.scene.continue.title']);
  await press(vlad, texts['Authentication.scene.register.title']);
  await write(vlad, texts['Register.scene.first.name.title'], 'Vlad');
  await write(vlad, texts['Register.scene.last.name.title'], 'Dinu');
  await write(vlad, texts['Register.scene.email.title'], 'vlad@example.ro');
  await write(vlad, texts['Register.scene.username.title'], 'vladd');
  await write(vlad, texts['Register.scene.password.title'], 'crapul');
  await write(vlad, texts['Register.scene.confirm.password.title'], 'crapul');
  await press(vlad, texts['Register.scene.register.title']);
  await press(vlad, texts['Request.title']);
  await press(vlad, words.allow);
  await press(vlad, texts['Onboarding.location.permissions.scene.continue.title']);
  await vlad.getByText(texts['Catch.details.scene.title'], { exact: true }).waitFor();

  await press(vlad, texts['Avatar.image.accessibility.label']);
  await press(vlad, texts['Follow.title']);
  await button(vlad, texts['Unfollow.title']).waitFor();
  await press(vlad, BACK);
  await press(vlad, texts['Like.accessibility.label']);
  await press(vlad, texts['Comment.accessibility.label']);
  await write(vlad, texts['Comments.scene.comment.input.placeholder'], 'La ce ai prins?');
  await press(vlad, texts['Send.title']);
  await vlad.getByRole('list').last().getByText('La ce ai prins?').waitFor();
  await press(vlad, BACK);
  await button(vlad, /La ce ai prins/).waitFor();
  await press(vlad, BACK);

  await openCatchForm(vlad);
  await pickPhoto(vlad);
  await write(vlad, texts['Add.catch.scene.description.title'], 'Primul meu crap.');
  await press(vlad, texts['Add.catch.scene.species.placeholder']);
  await chooseCarp(vlad);
  await press(vlad, texts['Save.title']);
  await vlad.getByText(texts['Experience.share.catch.alert.message']).waitFor();
  await press(vlad, texts['Cancel.title']);

  // Ana hears of all of it, and looks at what he has caught.
  await tab(ana, texts['Main.scene.notifications.tab.title']);
  for (const news of [
    texts['Notifications.scene.notification.user.catch.comment.type.text'],
    texts['Notifications.scene.notification.user.catch.like.type.text'],
    texts['Notifications.scene.notification.user.follow.type.text'],
    texts['Experience.invite.user.type.text'],
  ]) {
    await ana.getByText(`Vlad Dinu ${news}`).waitFor();
  }
  await tab(ana, texts['Main.scene.feed.tab.title']);
  await button(card(ana, 'Primul meu crap.'), texts['Like.accessibility.label']).click();

  await vlad.locator('section').getByText('Ana Pop a apreciat captura ta.').click();
  await vlad.getByText('O apreciere').last().waitFor();
  await press(vlad, BACK);
  await tab(vlad, PROFILE);
  await press(vlad, texts['My.profile.scene.my.badges.title']);
  await vlad.getByText('10 puncte de experiență', { exact: true }).waitFor();
  await press(vlad, BACK);

  await press(vlad, texts['Settings.title']);
  await press(vlad, texts['User.settings.scene.logout.title']);
  await press(vlad, texts['Yes.title']);
  await button(vlad, texts['Authentication.scene.login.title']).waitFor();
  await press(vlad, texts['Authentication.scene.login.title']);
  await write(vlad, texts['Login.scene.email.title'], 'ana@lumaro.test');
  await write(vlad, texts['Login.scene.password.title'], 'parola1');
  await press(vlad, texts['Login.scene.login.title']);
  await tab(vlad, PROFILE);
  await vlad.getByText('ana.pop').waitFor();
  expect(await vlad.getByText('vladd').count()).toBe(0);
  await press(vlad, texts['My.profile.scene.all.catches.title']);
  // What Vlad likes, Ana doesn't.
  const like = button(vlad.getByRole('list').last(), texts['Like.accessibility.label']);
  expect(await like.getAttribute('aria-selected')).toBe('false');
});

test('a day at the lake', async () => {
  const { records } = app.server.services;
  const page = await app.openAs('ion');
  await page.clock.install();
  const loseSignal = () => page.context().setOffline(true);
  const findSignal = () => page.context().setOffline(false);
  app.server.flags.delay = 500;
  await page.reload();

  // What opens without a signal goes on with it, after minutes or seconds.
  const first = page.getByRole('cell').first();
  await first.waitFor();
  await loseSignal();
  await button(first, texts['See.catch.title']).click();
  await button(page, NO_SIGNAL).waitFor();
  await page.clock.fastForward('05:00');
  await findSignal();
  await press(page, texts['Like.accessibility.label']);
  await press(page, BACK);
  await openCatchForm(page);
  await write(page, texts['Add.catch.scene.description.title'], 'Prins fără semnal.');
  await loseSignal();
  await press(page, texts['Add.catch.scene.species.placeholder']);
  await button(page, NO_SIGNAL).waitFor();
  await findSignal();
  await chooseCarp(page);

  // An hour in the pocket takes nothing away.
  await loseSignal();
  await pickPhoto(page);
  const moment = await page.getByText(/^\d\d:\d\d$/).innerText();
  await comeIntoView(page, false);
  await page.clock.fastForward('01:00:00');
  const news = { uuid: 'news', type: 'catch', createdAt: new Date(), description: 'Bate știuca!' };
  records.commit([{ set: 'catches/news', fields: { ...news, user: personOf(records, 'mihai') } }]);
  await comeIntoView(page, true);
  await press(page, texts['Save.title']);
  await press(page, texts['OK.title']);
  await findSignal();
  const water = page.getByText(texts['Add.catch.scene.fishing.water.placeholder']);
  await water.waitFor({ state: 'detached' });
  await loseAnswer(page, 'catches');
  await press(page, texts['Save.title']);
  await press(page, texts['OK.title']);
  await page.unrouteAll({ behavior: 'wait' });
  await findSignal();
  await button(page, texts['Save.title']).dblclick();
  await page.getByText(texts['Experience.share.catch.alert.message']).waitFor();
  await press(page, texts['Cancel.title']);
  await card(page, 'Bate știuca!').waitFor();

  const caught = records.list('catches', { where: [['description', 'Prins fără semnal.']] });
  expect(caught).toMatchObject([{ fields: { fishingWater: { name: 'Lacul Siutghiol' } } }]);
  await button(card(page, 'Prins fără semnal.'), texts['See.catch.title']).click();
  await page.getByText(`, ${moment}`).waitFor();
});

test('a dead spot that the phone has not noticed: behind it every screen goes on by itself', async () => {
  const { records } = app.server.services;
  const snagov = records.list('fishing_waters', { where: [['name', 'Lacul Snagov']] })[0]?.id;
  const caught = records.list('catches', { where: [['user.uuid', 'ana']], limit: 1 })[0]?.id;
  const question = { selectionType: SelectionType.single, selectedIds: [] };
  const place = { latitude: 44.7, longitude: 26.17 };
  const region = { ...place, latitudeDelta: 0.05, longitudeDelta: 0.05 };
  // Each with something that shows as soon as it goes on.
  const screens: [SceneTag, object, string | RegExp][] = [
    [SceneTag.FollowersScene, { id: 'ion', type: OwnerType.user }, 'Ana Pop'],
    [SceneTag.FollowingScene, { id: 'ion' }, 'Ana Pop'],
    [SceneTag.CatchesScene, { id: 'ion', type: OwnerType.user }, texts['See.catch.title']],
    [SceneTag.UserProfileScene, { userId: 'ion' }, texts['Follow.title']],
    [SceneTag.FishingWaterMapScene, { fishingWaterId: snagov }, 'Lacul Snagov'],
    [SceneTag.ChooseLocationScene, { location: place, region }, 'Lacul Snagov'],
    [SceneTag.ChooseSpeciesScene, question, 'Amur'],
    [SceneTag.EditCatchScene, { catchId: caught }, texts['Add.image.title']],
  ];
  const page = await app.openAs('ana');
  await page.clock.install();
  await page.reload();
  await page.getByRole('cell').first().waitFor();
  const stack = await stackOf(page);

  app.server.flags.stall = true;
  await tab(page, texts['Main.scene.feed.tab.title']);
  await press(page, texts['Feed.scene.following.title']);
  for (const [name, parameters] of screens) {
    await stack.evaluate((moves, [scene, its]) => moves.push(scene, its), [
      name,
      parameters,
    ] as const);
  }
  await page.clock.fastForward(10_000);
  await page.getByText(NO_SIGNAL).nth(screens.length).waitFor({ state: 'attached' });
  app.server.flags.stall = false;
  await page.clock.fastForward(5_000);

  for (const [, , text] of screens.reverse()) {
    await page.getByText(text).last().waitFor();
    await press(page, BACK);
  }
  await page.getByRole('cell').first().waitFor();
});
