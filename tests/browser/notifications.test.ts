/*
 * Follows messages and accounts from one user's action to another user's phone: likes, push
 * tokens, signing out, deleting an account and the links in the settings. Tests act through the
 * pages and check the backend's records beside them, since a page may believe that something
 * failed which the server has done. Helpers at the top press buttons by their texts and wait for
 * tokens. Delays and lost connections are switched on just before the step they concern and off
 * again after it.
 */
import type { Page } from 'playwright-core';
import { SceneTag } from '@/core/SceneTag';
import texts from '@/localization/ro.json';
import words from '@/platform/texts.json';
import { button } from './support/button';
import { loseAnswer } from './support/loseAnswer';
import { openedLinks } from './support/openedLinks';
import { sceneAddress } from './support/sceneAddress';
import { soon } from './support/soon';
import { useSampleApp } from './support/useSampleApp';

const app = useSampleApp();

const YES = texts['Yes.title'];
const BACK = texts['Back.accessibility.label'];
const LOGOUT = texts['User.settings.scene.logout.title'];
const REMOVE = texts['User.settings.scene.remove.account.title'];
const NOTIFICATIONS = texts['Main.scene.notifications.tab.title'];
const FOLLOWED = texts['Notifications.scene.notification.user.follow.type.text'];
const COMMENTED = texts['Notifications.scene.notification.user.catch.comment.type.text'];
const LIKED = 'Elena Radu a apreciat captura ta.';

/**
 * The last match is taken, because scenes that lie beneath the current one can hold a button of
 * the same name.
 */
const press = (page: Page, name: string) => button(page, name).last().click();
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/** The only part of a tab that has neither a picture nor a text. */
const dot = (page: Page) => tab(page, NOTIFICATIONS).locator('div:empty:not([style])');
/** A push message that the phone shows. */
const message = (page: Page) => page.locator('section').getByText(LIKED);
const isSignedOut = (page: Page) =>
  button(page, texts['Authentication.scene.login.title']).waitFor();

async function logIn(page: Page, name: string) {
  await press(page, texts['Authentication.scene.login.title']);
  const email = page.getByPlaceholder(texts['Login.scene.email.placeholder']);
  await email.fill(`${name}@lumaro.test`);
  await page.getByPlaceholder(texts['Login.scene.password.placeholder']).fill('parola1');
  await press(page, texts['Login.scene.login.title']);
}

/**
 * A user without a record and one without tokens both give an empty list, so an empty list alone
 * doesn't prove that the user exists.
 */
const tokensOf = (id: string) => {
  const tokens = app.server.services.records.get(`users/${id}`)?.tokens;
  return Array.isArray(tokens) ? tokens.map(String) : [];
};
/**
 * Tokens are registered some time after the page has permission, so this asks until there is one.
 */
const hasToken = (id: string) => soon(() => expect(tokensOf(id)).not.toEqual([]));

/** As in the system's settings, from which the user then comes back. */
async function allowNotifications(page: Page) {
  // The permission is written first, so that it is there when the page becomes visible and looks
  // again. The property has to be configurable, or defining it a second time for 'visible' would
  // throw.
  await page.evaluate(() => {
    localStorage.setItem('lumaro.push.permission', '1');
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
}

async function openSettings(page: Page) {
  await tab(page, texts['Main.scene.profile.tab.title']).click();
  await press(page, texts['Settings.title']);
}

/** Elena finds one catch of Ana's after the other. */
const catchesOfAna = () =>
  app.server.services.records
    .list('catches', { where: [['user.uuid', 'ana']] })
    .map(({ fields }) => String(fields.uuid));
/**
 * Counts across tests: the first like goes to catch 0, the next to catch 1. Pressing the button on
 * the same catch again would take the like back instead.
 */
let likeCount = 0;
async function likeCatchOfAna() {
  const catchId = catchesOfAna()[likeCount++] ?? '';
  const elena = await app.openAs('elena', sceneAddress(SceneTag.CatchDetailsScene, { catchId }));
  await press(elena, texts['Like.accessibility.label']);
  // Lets the server finish what follows from the like before the caller looks for it.
  await app.server.settle();
  return elena;
}

test('a like is told, and sent to phones that allow it, unless it is switched off', async () => {
  const ana = await app.openAs('ana');
  await tab(ana, NOTIFICATIONS).click();
  const banner = ana.getByText(texts['Notifications.scene.permissions.banner.title']);
  await banner.waitFor();
  await allowNotifications(ana);
  await banner.waitFor({ state: 'detached' });
  await hasToken('ana');
  // Leads away from the notifications, so that the like arrives while another tab is open and the
  // dot has something to tell.
  await openSettings(ana);
  await press(ana, BACK);
  expect(await dot(ana).count()).toBe(0);

  await likeCatchOfAna();
  await message(ana).waitFor();
  await dot(ana).waitFor();
  await message(ana).click();
  await press(ana, BACK);
  await tab(ana, NOTIFICATIONS).click();
  const rows = ana.getByRole('list').getByText(LIKED);
  // Both are read in one attempt: a single row, and no dot any more now that the list has been
  // opened.
  await soon(async () => expect([await rows.count(), await dot(ana).count()]).toEqual([1, 0]));

  await openSettings(ana);
  await press(ana, texts['User.settings.scene.push.notifications.title']);
  const likes = ana.getByRole('switch', {
    name: texts['Push.notification.settings.scene.like.title'],
  });
  await likes.click();
  // The switch is judged only when saving is over.
  await ana.getByRole('progressbar').waitFor({ state: 'detached' });
  await soon(async () => expect(await likes.isChecked()).toBe(false));
  await press(ana, BACK);
  await press(ana, BACK);
  await likeCatchOfAna();
  await tab(ana, NOTIFICATIONS).click();
  // The second like still appears in the list. Waiting for it first gives a push message time to
  // come, so that finding none means something.
  await rows.nth(1).waitFor();
  expect(await message(ana).count()).toBe(0);
});

test('who stays signed in still gets messages; who comes next finds nothing of the last', async () => {
  const ion = await app.openAs('ion');
  await allowNotifications(ion);
  await hasToken('ion');
  await openSettings(ion);
  // The request gets through, but its answer doesn't: the server removes the token, while the app
  // reports a missing connection and keeps the user signed in.
  await loseAnswer(ion, 'users');
  await press(ion, LOGOUT);
  await press(ion, YES);
  await ion.getByText(texts['Operation.error.no.internet.connection']).waitFor();
  await press(ion, texts['OK.title']);
  expect(tokensOf('ion')).toEqual([]);
  await ion.unrouteAll();
  await ion.context().setOffline(false);
  // With the line back, the app has to register its token again, or a user who is still signed in
  // would get no more messages.
  await hasToken('ion');
  const data = { type: 'user_follow', id: 'elena', notificationId: 'n1' };
  const question = { title: 'Elena Radu', body: 'Vii la pescuit?', data };
  // Sent straight to the phone's tokens, without a follow in the records, so that only the
  // delivery is tested.
  for (const token of tokensOf('ion')) app.server.services.push.send(token, question);
  await ion.getByText(question.body).waitFor();

  // Slows the answers down, so that Back is pressed while signing out is still under way. That
  // click is dispatched to the button directly, as a real one would hit the message above it.
  app.server.flags.delay = 500;
  await press(ion, LOGOUT);
  await press(ion, YES);
  // The message lies over it.
  await button(ion, BACK).last().dispatchEvent('click');
  await button(ion, LOGOUT).waitFor({ state: 'detached' });
  await isSignedOut(ion);
  app.server.flags.delay = 0;
  // Neither the token nor the message on the screen may outlive the session.
  expect([tokensOf('ion'), await ion.getByText(question.body).count()]).toEqual([[], 0]);

  await logIn(ion, 'mihai');
  const profile = tab(ion, texts['Main.scene.profile.tab.title']);
  await profile.click();
  await ion.getByText('Mihai Ionescu').first().waitFor();
  // The same phone now belongs to Mihai, so its token has to be in his record and not in Ion's as
  // well.
  await hasToken('mihai');
  expect(tokensOf('ion')).toEqual([]);
  await tab(ion, NOTIFICATIONS).click();
  await ion.getByText(FOLLOWED).first().click();
  await press(ion, BACK);
  // One step back from the opened notification reaches a tab without a Back button, so none of
  // Ion's scenes is left beneath.
  await button(ion, BACK).waitFor({ state: 'detached' });
});

test('an account is deleted with a connection only; what it has said stays without a name', async () => {
  const ana = await app.openAs('ana');
  await tab(ana, NOTIFICATIONS).click();
  const comments = ana.getByRole('list').getByRole('button').filter({ hasText: COMMENTED });
  // Seen under her name first, so that the same row is known to have changed when it shows the
  // substitute name later. Ana's page isn't loaded again in between.
  await comments.filter({ hasText: 'Raluca Drăghici' }).waitFor();

  const raluca = await app.openAs('pescar18');
  await openSettings(raluca);
  // The first attempt has to fail with a message and leave the account as it is; the second, with
  // a connection, goes through.
  await raluca.context().setOffline(true);
  await press(raluca, REMOVE);
  await press(raluca, YES);
  await raluca.getByText(texts['Operation.error.no.internet.connection']).waitFor();
  await press(raluca, texts['OK.title']);
  await raluca.context().setOffline(false);
  await press(raluca, REMOVE);
  await press(raluca, YES);
  await isSignedOut(raluca);
  // Signing in with the former address and password has to fail, which shows that the account is
  // gone and not just signed out.
  await logIn(raluca, 'pescar18');
  await raluca.getByText(texts['Operation.error.auth.user.not.found']).waitFor();

  await comments.filter({ hasText: texts['Ghost.fisherman.name'] }).click();
  await ana.getByText(texts['Comments.scene.title'], { exact: true }).waitFor();
  await ana.getByText(texts['Ghost.fisherman.name'], { exact: true }).last().waitFor();
});

test('settings lead to the rules, and to a mail that says which app it is about', async () => {
  const ana = await app.openAs('ana', sceneAddress(SceneTag.UserSettingsScene));
  // Waiting starts before the press, as the new window could otherwise open unnoticed.
  const rules = ana.waitForEvent('popup');
  await press(ana, texts['User.settings.scene.privacy.policy.title']);
  await rules;
  await press(ana, texts['User.settings.scene.report.problem.title']);
  await ana.getByText(words.writeMail).click();
  // Links come in the order in which they were opened, the rules first and the mail second. The
  // mail's subject is encoded for an address, so it is decoded before it is compared.
  const [privacyPolicy, mail = ''] = await openedLinks(ana);
  expect(privacyPolicy).toBe('https://example.com/politica-de-confidentialitate');
  expect(decodeURIComponent(mail)).toMatch(
    /^mailto:contact@lumaro.test\?subject=Raportează o problemă: Android .+, version 1.0.0 \(build 1\)$/,
  );
});
