import type { Page } from 'playwright-core';
import { OwnerType } from '@/core/OwnerType';
import { SceneTag } from '@/core/SceneTag';
import { Feed } from '@/data/models/Feed';
import { Notification } from '@/data/models/Notification';
import texts from '@/localization/ro.json';
import { button } from './support/button';
import { loseAnswer } from './support/loseAnswer';
import { sceneAddress } from './support/sceneAddress';
import { soon } from './support/soon';
import { takenPhoto } from './support/takenPhoto';
import { useSampleApp } from './support/useSampleApp';

const app = useSampleApp();

const card = (page: Page, text: string) => page.getByRole('cell').filter({ hasText: text });
const description = (page: Page) => page.getByLabel(texts['Add.post.scene.description.title']);
const saveButton = (page: Page) => button(page, texts['Save.title']);
const save = (page: Page) => saveButton(page).click();
const points = (page: Page) => page.getByText(texts['Experience.share.post.alert.message']);

async function pickPhoto(page: Page) {
  await button(page, texts['Add.image.title']).first().click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, texts['Photo.library.title']).click();
  await (await chooser).setFiles(await takenPhoto());
}

/** On the page on top. */
const oneLike = (page: Page) =>
  page
    .getByLabel(texts['Like.count.accessibility.label'])
    .last()
    .getByText(texts['Post.details.one.like.text'], { exact: true });

const addPost = sceneAddress(SceneTag.AddPostScene);

const postsWith = (text: string) =>
  app.server.services.records.list('user_posts', { where: [['description', text]] });

const pageOf = (postId: string) =>
  sceneAddress(SceneTag.PostDetailsScene, { postId, type: Feed.Type.userPost });

function waterNamed(name: string): string {
  const [water] = app.server.services.records.list('fishing_waters', { where: [['name', name]] });
  if (!water) throw new Error(`There is no ${name}.`);
  return water.id;
}

test('two people talk about a post until its author deletes it', async () => {
  const siutghiol = { id: waterNamed('Lacul Siutghiol'), type: OwnerType.fishingWater };
  const ion = await app.openAs('ion', sceneAddress(SceneTag.PostsScene, siutghiol));
  const ana = await app.openAs('ana', addPost, {
    geolocation: { latitude: 44.2467, longitude: 28.6106 },
    permissions: ['geolocation'],
  });
  await description(ana).fill('Cine vine sâmbătă?');
  await button(ana, texts['Add.post.scene.fishing.water.placeholder']).click();
  await ana.getByText('Lacul Siutghiol').waitFor();
  await button(ana, texts['Choose.title']).click();
  await ana.getByText(texts['Visible.location.title']).waitFor();
  await save(ana);
  await points(ana).waitFor();
  await button(ana, texts['Cancel.title']).click();
  await card(ana, 'Cine vine sâmbătă?').waitFor();
  await button(card(ana, 'Cine vine sâmbătă?'), texts['See.post.title']).click();
  await button(ana, texts['Post.details.scene.no.comments.text']).waitFor();
  const map = await ana.locator('.leaflet-container').elementHandle();

  const seen = card(ion, 'Cine vine sâmbătă?');
  await button(seen, texts['Like.accessibility.label']).click();
  await oneLike(ana).waitFor();
  await button(seen, texts['Comment.accessibility.label']).click();
  await ion.getByLabel(texts['Comments.scene.comment.input.placeholder']).fill('Eu, cu cafea!');
  await button(ion, texts['Send.title']).click();
  await ana.getByText('Eu, cu cafea!').waitFor();
  expect(await map?.evaluate((element) => element.isConnected)).toBe(true);
  await button(ion, texts['Back.accessibility.label']).click();

  const more = button(ana, texts['More.accessibility.label']).last();
  await more.click();
  await button(ana, texts['Edit.title']).click();
  await description(ana).fill('Cine vine duminică?');
  await save(ana);
  await card(ion, 'Cine vine duminică?').waitFor();
  await more.click();
  await button(ana, texts['Delete.title']).click();
  await button(ana, texts['Yes.title']).click();
  await card(ion, 'Cine vine duminică?').waitFor({ state: 'detached' });
});

test('while a post is being sent nothing in it can be changed', async () => {
  const page = await app.openAs('ana', addPost);
  await description(page).fill('O singură poză.');
  await pickPhoto(page);
  const removePhoto = button(page, texts['Delete.title']);
  await removePhoto.waitFor();
  const place = await removePhoto.boundingBox();
  app.server.flags.stall = true;
  await save(page);
  await removePhoto.waitFor({ state: 'detached' });
  await page.mouse.click(place?.x ?? 0, place?.y ?? 0);
  await description(page).focus();
  await page.keyboard.type('Sau două?');
  app.server.flags.stall = false;
  await points(page).waitFor();
  expect(postsWith('O singură poză.').map(({ fields }) => fields.images)).toEqual([
    [expect.anything()],
  ]);
});

test('the points for a post wait until the next one is written', async () => {
  const page = await app.openAs('ana', addPost);
  await description(page).fill('Prima zi.');
  app.server.flags.delay = 700;
  await save(page);
  await button(page, texts['Back.accessibility.label']).click();
  await button(page, texts['Main.scene.add.tab.title']).click();
  await button(page, texts['Main.scene.add.post.action.title']).click();
  await description(page).fill('A doua zi.');
  await points(page).waitFor({ state: 'attached' });
  expect(await description(page).evaluate((field) => field.matches(':focus'))).toBe(true);
  await page.goBack();
  await saveButton(page).waitFor({ state: 'detached' });
  await button(page, texts['Cancel.title']).click();
});

test('a post saved again after a lost answer is one post, and stays liked', async () => {
  const ana = await app.openAs('ana', addPost);
  await description(ana).fill('Se aude?');
  await loseAnswer(ana, 'user_posts');
  await save(ana);
  await button(ana, texts['OK.title']).click();

  const [{ id = '' } = {}] = postsWith('Se aude?');
  const ion = await app.openAs('ion', pageOf(id));
  await button(ion, texts['Like.accessibility.label']).click();
  await oneLike(ion).waitFor();

  await ana.context().setOffline(false);
  await description(ana).fill('Acum se aude?');
  await save(ana);
  await ion.getByText('Acum se aude?').last().waitFor();
  await app.server.settle();
  expect(postsWith('Se aude?')).toEqual([]);
  expect(postsWith('Acum se aude?')).toMatchObject([{ id, fields: { likeCount: 1 } }]);
});

test('a post that is sent again after its form was left writes over no correction', async () => {
  const page = await app.openAs('ana', addPost);
  await description(page).fill('Cine vine mîine?');
  await loseAnswer(page, 'user_posts');
  app.server.flags.delay = 700;
  await save(page);
  await button(page, texts['Back.accessibility.label']).click();
  await soon(() => expect(postsWith('Cine vine mîine?')).toHaveLength(1));
  const [{ path = '' } = {}] = postsWith('Cine vine mîine?');
  const changes = { description: 'Cine vine mâine?' };
  app.server.services.records.commit([{ update: path, changes }]);
  await page.context().setOffline(false);
  await points(page).waitFor();
  expect(app.server.services.records.get(path)).toMatchObject(changes);
});

describe('one post is edited', () => {
  const postOfAna = async (text: string) => {
    const { records, files } = app.server.services;
    const [post] = records.list('user_posts', { where: [['user.uuid', 'ana']], limit: 1 });
    if (!post) throw new Error('Ana has said nothing yet.');
    records.commit([{ update: post.path, changes: { description: text, images: null } }]);
    await app.server.settle();
    return {
      address: sceneAddress(SceneTag.EditPostScene, {
        postId: post.id,
        type: Feed.Type.userPost,
      }),
      fields: () => records.get(post.path),
      files: () => files.list(`posts/${post.id}/`),
    };
  };

  test('on two phones, and what each has changed stays', async () => {
    const post = await postOfAna('Cine vine sîmbătă?');
    const [first, second] = [
      await app.openAs('ana', post.address),
      await app.openAs('ana', post.address),
    ];
    await description(second).waitFor();
    await pickPhoto(first);
    await save(first);
    await saveButton(first).waitFor({ state: 'detached' });
    await description(second).fill('Cine vine sâmbătă?');
    await save(second);
    await saveButton(second).waitFor({ state: 'detached' });
    await app.server.settle();
    expect(post.fields()).toMatchObject({ description: 'Cine vine sâmbătă?', images: [{}] });
    expect(post.files()).not.toEqual([]);
  });

  test('and can be put back as it was after a lost answer', async () => {
    const post = await postOfAna('Se aude?');
    const page = await app.openAs('ana', post.address);
    await description(page).fill('Nu se aude!');
    await loseAnswer(page, 'user_posts');
    await save(page);
    await button(page, texts['OK.title']).click();
    expect(post.fields()).toMatchObject({ description: 'Nu se aude!' });
    await page.context().setOffline(false);
    await description(page).fill('Se aude?');
    await save(page);
    await saveButton(page).waitFor({ state: 'detached' });
    expect(post.fields()).toMatchObject({ description: 'Se aude?' });
  });
});

test('a post that is refused after its form was left is told of on the page in front', async () => {
  const { records } = app.server.services;
  const [own] = records.list('user_posts', { where: [['user.uuid', 'ana']], limit: 1 });
  const page = await app.openAs('ana', pageOf(own?.id ?? ''));
  await button(page, texts['More.accessibility.label']).click();
  await button(page, texts['Edit.title']).click();
  await description(page).fill('Mai lung.');
  await page.route(/documents:commit/, async (route) => {
    await page.getByText(texts['Edit.post.scene.title']).waitFor({ state: 'detached' });
    const error = { status: 'PERMISSION_DENIED', message: 'Refused.' };
    await route.fulfill({ status: 403, json: { error } });
  });
  await save(page);
  await button(page, texts['Back.accessibility.label']).last().click();
  await page.getByText(texts['Operation.error.disabled.user']).waitFor();
  await button(page, texts['OK.title']).click();
  await button(page, texts['More.accessibility.label']).click();
});

test("a message about a water's own post opens it, and it is followed there", async () => {
  const { records } = app.server.services;
  const [post] = records.list('fishing_water_posts', { limit: 1 });
  if (!post) throw new Error('No water has said anything yet.');
  const message = {
    type: Notification.Type.fishingWaterPostAdd,
    id: post.id,
    notificationId: 'n1',
  };
  const page = await app.openAs('ana', `/?notification=${JSON.stringify(message)}`);
  await page.getByText(String(post.fields.description)).last().waitFor();
  records.commit([{ update: post.path, changes: { description: 'Avem și cafea.' } }]);
  await page.getByText('Avem și cafea.').waitFor();
});
