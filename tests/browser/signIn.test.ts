import type { Page } from 'playwright-core';
import texts from '@/localization/ro.json';
import { Share } from '@/navigation/Share';
import words from '@/platform/texts.json';
import { button } from './support/button';
import { introduced } from './support/signedIn';
import { soon } from './support/soon';
import { useSampleApp } from './support/useSampleApp';

const FORM = {
  [texts['Register.scene.first.name.title']]: 'Ilinca',
  [texts['Register.scene.last.name.title']]: 'Țepeș',
  [texts['Register.scene.email.title']]: 'ilinca@example.ro',
  [texts['Register.scene.username.title']]: 'ilinca t',
  [texts['Register.scene.password.title']]: 'știuca',
  [texts['Register.scene.confirm.password.title']]: 'știuca',
};
const EMAIL = texts['Register.scene.email.title'];
const PASSWORD = texts['Register.scene.password.title'];
const REGISTER = texts['Register.scene.register.title'];
const LOGIN = texts['Login.scene.login.title'];
const NEXT = texts['Onboarding.scene.next.title'];

const app = useSampleApp();

const press = (page: Page, name: string) => button(page, name).click();
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true }).last();
const isAtPermissions = (page: Page) =>
  page.getByText(texts['Onboarding.notification.permissions.scene.title']).waitFor();
const isInApp = (page: Page) =>
  page.getByRole('tab', { name: texts['Main.scene.feed.tab.title'] }).waitFor();

async function fill(page: Page, form: Record<string, string>) {
  for (const [name, text] of Object.entries(form)) await field(page, name).fill(text);
}

/** Closes the alert, which has to say this. */
async function readAlert(page: Page, message: string) {
  await page.getByRole('alert').getByText(message).waitFor();
  await press(page, texts['OK.title']);
  await page.getByRole('alert').waitFor({ state: 'detached' });
}

/** A phone on which nobody has opened the app before, as far as the sign-in. */
async function openNewPhone(address = '/'): Promise<Page> {
  const page = await app.openPage(address);
  await press(page, NEXT);
  await press(page, NEXT);
  await press(page, texts['Onboarding.scene.continue.title']);
  return page;
}

async function openForm(title: string): Promise<Page> {
  const page = await app.openPage('/', introduced(app.server));
  await press(page, title);
  return page;
}
const openLogin = () => openForm(texts['Authentication.scene.login.title']);
const openRegistration = () => openForm(texts['Authentication.scene.register.title']);

function userWith(email: string) {
  const [user] = app.server.services.records.list('users', { where: [['email', email]] });
  return user?.fields;
}

test('the introduction is turned page by page, and read once', async () => {
  const page = await app.openPage();
  await press(page, NEXT);
  await press(page, NEXT);
  await button(page, texts['Onboarding.scene.continue.title']).waitFor();
  await page.getByRole('heading', { name: texts['Onboarding.scene.third.step.title'] }).hover();
  await page.mouse.down();
  await page.mouse.move(380, 500, { steps: 5 });
  await page.mouse.up();
  await press(page, NEXT);
  await press(page, texts['Onboarding.scene.continue.title']);
  await button(page, texts['Authentication.scene.google.title']).waitFor();
  await page.reload();
  await button(page, texts['Authentication.scene.google.title']).waitFor();
});

test('the terms and the privacy policy can be read before signing in', async () => {
  const page = await openLogin();
  const openedBy = async (name: string) => {
    const opened = page
      .context()
      .waitForEvent('request', (request) => /example.com/.test(request.url()));
    await press(page, name);
    return (await opened).url();
  };
  await page.context().route(/example.com/, (route) => route.fulfill({ body: '' }));
  expect(await openedBy(texts['Terms.and.conditions.accessibility.label'])).toMatch(/termeni/);
  expect(await openedBy(texts['Privacy.policy.accessibility.label'])).toMatch(/politica/);
});

describe('a registration', () => {
  test('says under each field what is wrong with it', async () => {
    const page = await openRegistration();
    const shows = (error: string) => page.getByText(error).waitFor();
    for (const name of Object.keys(FORM)) await fill(page, { [name]: 'a' });
    await shows(texts['Register.scene.email.invalid.error']);
    await shows(texts['Register.scene.password.invalid.error']);
    await shows(texts['Register.scene.confirm.password.invalid.error']);
    for (const name of Object.keys(FORM)) await fill(page, { [name]: '' });
    await shows(texts['Register.scene.first.name.empty.error']);
    await shows(texts['Register.scene.last.name.empty.error']);
    await shows(texts['Register.scene.email.empty.error']);
    await shows(texts['Register.scene.username.empty.error']);
    await shows(texts['Register.scene.password.empty.error']);
    await shows(texts['Register.scene.confirm.password.empty.error']);

    await fill(page, FORM);
    await soon(async () => expect(await button(page, REGISTER).isEnabled()).toBe(true));
    await fill(page, { [PASSWORD]: 'Știuca' });
    await shows(texts['Register.scene.confirm.password.invalid.error']);
    expect(await button(page, REGISTER).isEnabled()).toBe(false);
  });

  test('with an address in use can be corrected, and credits who shared the app', async () => {
    const data = { [Share.Key.referrerId]: 'ion', [Share.Key.shareType]: Share.Type.appSharing };
    const answer = await fetch(`${app.server.url}/l`, {
      method: 'POST',
      body: JSON.stringify({ data }),
    });
    const { url } = await answer.json();
    const page = await openNewPhone(url);
    await press(page, texts['Authentication.scene.register.title']);
    await fill(page, { ...FORM, [EMAIL]: 'ana@lumaro.test' });
    await press(page, REGISTER);
    await readAlert(page, texts['Operation.error.auth.email.already.in.use']);
    await fill(page, { [EMAIL]: 'ilinca@example.ro' });
    await press(page, REGISTER);
    await isAtPermissions(page);
    expect(userWith('ilinca@example.ro')).toMatchObject({
      firstName: 'Ilinca',
      lastName: 'Țepeș',
      username: 'ilinca t',
      referrerId: 'ion',
    });
  });

  test('goes on where the connection broke', async () => {
    const page = await openRegistration();
    await fill(page, { ...FORM, [EMAIL]: 'rupt@example.ro' });
    await page.route(/callableCreateUser/, (route) => route.abort());
    await press(page, REGISTER);
    await readAlert(page, texts['Operation.error.no.internet.connection']);
    await page.unrouteAll();
    await press(page, REGISTER);
    await isAtPermissions(page);
    expect(userWith('rupt@example.ro')).toMatchObject({ firstName: 'Ilinca' });
  });
});

describe('a login', () => {
  const ana = { [EMAIL]: 'ana@lumaro.test', [PASSWORD]: 'parola1' };

  test('succeeds after a wrong password and without typing again after a lost connection', async () => {
    const page = await openLogin();
    await fill(page, { ...ana, [PASSWORD]: 'parola2' });
    await press(page, LOGIN);
    await readAlert(page, texts['Operation.error.auth.wrong.password']);
    await fill(page, ana);
    await page.context().setOffline(true);
    await press(page, LOGIN);
    await readAlert(page, texts['Operation.error.no.internet.connection']);
    await page.context().setOffline(false);
    await field(page, PASSWORD).press('Enter');
    await isInApp(page);
  });

  test('gives an account its user where a registration has left it without', async () => {
    app.server.services.accounts.create({ email: 'singur@example.ro', password: 'parola1' });
    const page = await openLogin();
    await fill(page, { ...ana, [EMAIL]: 'singur@example.ro' });
    await press(page, LOGIN);
    await isInApp(page);
    expect(userWith('singur@example.ro')?.username).toMatch(/^\w{12}$/);
  });

  test('is possible with the new password from the mail, and needed where the old one was', async () => {
    const oldPhone = await app.openAs('elena');
    await oldPhone.clock.install();
    await oldPhone.reload();
    await isInApp(oldPhone);

    const page = await openLogin();
    await press(page, texts['Login.scene.forgot.password.title']);
    await fill(page, { [EMAIL]: 'elena@lumaro.test' });
    await field(page, EMAIL).press('Enter');
    await page.getByText(texts['Forgot.password.scene.success.message']).waitFor();
    await press(page, texts['Forgot.password.scene.open.mail.title']);
    await page.getByText(words.inbox).waitFor();

    const inbox = await app.openPage('/mails');
    await inbox.getByText('elena@lumaro.test').getByRole('link').click();
    await inbox.locator('input').fill('crapul');
    await inbox.getByRole('button').click();
    await inbox.getByText('has a new password').waitFor();

    // So long the old phone's last token is good.
    await oldPhone.clock.fastForward('01:00:00');
    await button(oldPhone, texts['Authentication.scene.login.title']).waitFor();

    const login = await openLogin();
    await fill(login, { [EMAIL]: 'elena@lumaro.test', [PASSWORD]: 'crapul' });
    await press(login, LOGIN);
    await isInApp(login);
  });
});

describe('a social account', () => {
  const ways = ['facebook', 'google', 'apple'] as const;
  const choose = (page: Page, answer: string | RegExp) =>
    page.getByRole('dialog').getByRole('button', { name: answer }).tap();

  test.each(ways)('of %s brings a new user in; turning back is no error', async (way) => {
    const title = texts[`Authentication.scene.${way}.title`];
    const page = await openNewPhone();
    await press(page, title);
    await choose(page, words.fail);
    await readAlert(page, texts['Operation.error.no.data.available']);
    await press(page, title);
    await choose(page, words.cancel);
    await press(page, title);
    expect(await page.getByRole('alert').count()).toBe(0);
    await choose(page, words.someoneWithoutName);
    await isAtPermissions(page);
  });

  test('is asked for one at a time', async () => {
    const page = await openNewPhone();
    await press(page, texts['Authentication.scene.google.title']);
    app.server.flags.delay = 500;
    await choose(page, /Ana Munteanu/);
    await press(page, texts['Authentication.scene.apple.title']);
    expect(await page.getByRole('dialog').count()).toBe(0);
    await isAtPermissions(page);
    expect(userWith('ana.munteanu@example.com')?.username).toMatch(/^Ana\w{8}$/);
  });
});

test.each([
  ['given', words.allow, ['geolocation']],
  ['refused', words.decline, []],
])('with the permissions %s the app begins, and asks no more', async (_, answer, permissions) => {
  const page = await openNewPhone();
  await page.context().grantPermissions(permissions);
  await press(page, texts['Authentication.scene.facebook.title']);
  await page.getByRole('dialog').getByText('Radu Dobre').tap();
  await press(page, texts['Request.title']);
  await press(page, answer);
  await press(page, texts['Onboarding.location.permissions.scene.continue.title']);
  await isInApp(page);
  await page.reload();
  await isInApp(page);
});
