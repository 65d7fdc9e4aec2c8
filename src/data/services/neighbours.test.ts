import { Comment } from '@/data/models/Comment';
import { Feed } from '@/data/models/Feed';
import { FishingSpot } from '@/data/models/FishingSpot';
import { FishingWater } from '@/data/models/FishingWater';
import { Image } from '@/data/models/Image';
import { Like } from '@/data/models/Like';
import { Report } from '@/data/models/Report';
import { Review } from '@/data/models/Review';
import { User } from '@/data/models/User';
import { lumaroBackend } from '../../../local-backend/lumaroBackend';
import { type Server, startServer } from '../../../local-backend/server';
import { type Phone, openPhone } from '../../../tests/support/openPhone';
import { hold, idOf, register, written } from '../../../tests/support/people';
import { until } from '../../../tests/support/until';
import { ImageService } from './images/ImageService';

// Two people on two phones, and the backend between them.

let server: Server;
let anaPhone: Phone;
let ionPhone: Phone;
let ana: User;
let ion: User;

beforeAll(async () => {
  server = await startServer({ folder: null, backend: lumaroBackend });
  [anaPhone, ionPhone] = [openPhone(server), openPhone(server)];
  ana = await register(anaPhone, 'Ana');
  ion = await register(ionPhone, 'Ion');
});

afterAll(async () => {
  await Promise.all([anaPhone.close(), ionPhone.close()]);
  await server.stop();
});

describe('accounts', () => {
  test('an interrupted registration is taken up again', async () => {
    const phone = openPhone(server);
    const login = { email: 'dan@example.ro', password: 'secret1' };
    const { uuid: id = '' } = await phone.tasks.authenticationTask().register(login);
    const people = phone.tasks.userTask();
    await expect(people.fetchUser(id)).rejects.toMatchObject({ message: 'objectNotFound' });
    await people.createUser({ id, firstName: 'Dan' });
    await people.createUser({ id, firstName: 'Dan' });
    expect(await people.fetchUser(id)).toMatchObject({ firstName: 'Dan' });
    await phone.close();
  });

  test('refusals are told apart', async () => {
    const phone = openPhone(server);
    const accounts = phone.tasks.authenticationTask();
    const email = 'Ana@example.ro';
    await expect(accounts.login({ email, password: 'wrong12' })).rejects.toMatchObject({
      message: 'authWrongPassword',
    });
    await expect(accounts.register({ email, password: 'secret1' })).rejects.toMatchObject({
      message: 'authEmailAlreadyInUse',
    });
    const user = await accounts.login({ email, password: 'secret1' });
    expect(user.uuid).toBe(ana.uuid);
    await phone.close();
  });

  test('a blocked account can neither read nor write', async () => {
    server.services.accounts.setDisabled(idOf(ion), true);
    const people = ionPhone.tasks.userTask();
    await expect(people.fetchUser(idOf(ana))).rejects.toMatchObject({
      message: 'disabledUser',
    });
    await expect(people.followUser({ userId: idOf(ana), currentUser: ion })).rejects.toMatchObject({
      message: 'disabledUser',
    });
    server.services.accounts.setDisabled(idOf(ion), false);
  });
});

describe('people', () => {
  test('see who follows them', async () => {
    const people = ionPhone.tasks.userTask();
    let seen = new User();
    const observer = anaPhone.tasks.userTask();
    const stop = observer.observeUser(idOf(ana), {
      success: (user) => (seen = user),
      failure() {},
    });

    const follow = { userId: idOf(ana), currentUser: ion };
    const check = { userId: idOf(ana), currentUserId: idOf(ion) };
    await people.followUser(follow);
    await until(() => seen.followerCount === 1);
    expect(await people.fetchFollowedUser(check)).toBe(true);
    const { items } = await observer.followers.fetchPage({ userId: idOf(ana), limit: 20 });
    expect(items.map(({ firstName }) => firstName)).toEqual(['Ion']);

    await people.unfollowUser(follow);
    await until(() => seen.followerCount === 0);
    expect(await people.fetchFollowedUser(check)).toBe(false);
    stop();
  });

  test('block each other', async () => {
    const people = anaPhone.tasks.userTask();
    const { items, callbacks } = hold<User>();
    const stop = people.observeBlockedUsersUpdates(idOf(ana), callbacks);
    const block = { currentUserId: idOf(ana), user: ion };
    await people.blockUser(block);
    await until(() => items.has(idOf(ion)));
    await people.unblockUser(block);
    await until(() => items.size === 0);
    stop();
  });

  test('change only what they name of their profile', async () => {
    const people = anaPhone.tasks.userTask();
    const id = idOf(ana);
    const avatarImage = new Image();
    await people.updateUser({ id, lastName: 'Pop', description: 'La pescuit', avatarImage });
    await people.updateUser({ id, description: null });
    await people.updateToken({ userId: id, token: 't1' });
    await people.updateToken({ userId: id, token: 't1' });
    const change = { type: 'isLikeEnabled', value: false } as const;
    await people.updatePushNotificationSettings({ userId: id, ...change });
    const user = await people.fetchUser(id);
    expect(user).toMatchObject({
      firstName: 'Ana',
      lastName: 'Pop',
      avatarImage: { uuid: avatarImage.uuid, createdAt: expect.any(Date) },
      tokens: ['t1'],
      pushNotificationSettings: { isLikeEnabled: false, isCommentEnabled: true },
    });
    expect(user.description).toBeUndefined();
    await expect(people.updateUser({ id })).rejects.toMatchObject({ message: 'noDataAvailable' });
  });

  test('are found by any word of their name, and by their points', async () => {
    await server.settle();
    const people = ionPhone.tasks.userTask();
    const words = Array.from({ length: 40 }, (_, i) => `word${i}`).join(' ');
    const search = async (searchedText: string) => {
      people.foundUsers.reset();
      const { items } = await people.foundUsers.fetchPage({ searchedText, limit: 10 });
      return items.map(({ firstName }) => firstName);
    };
    expect(await search('ANĂ!')).toEqual(['Ana']);
    expect(await search(`ana ${words}`)).toEqual(['Ana']);
    expect(await search('?!')).toEqual([]);
    const { items } = await people.activeUsers.fetchPage({ limit: 20 });
    expect(items.map(({ uuid }) => uuid)).toEqual(expect.arrayContaining([ana.uuid, ion.uuid]));
  });
});

describe('a catch', () => {
  const item = Object.assign(new Feed(), { uuid: 'catch1', type: Feed.Type.catch });
  const list = { entityId: 'catch1', entityType: Feed.Type.catch, date: new Date(0) };

  beforeAll(async () => {
    const user = { uuid: idOf(ana), firstName: 'Ana' };
    const fields = { uuid: 'catch1', type: 'catch', createdAt: new Date(1000), user };
    server.services.records.commit([
      { set: 'catches/catch1', fields: { ...fields, likeCount: 0, commentCount: 0 } },
    ]);
    await server.settle();
  });

  test('is liked by one and seen by the other', async () => {
    const feeds = anaPhone.tasks.feedTask();
    const shown = hold<Feed>();
    feeds.allFeeds.fetchPage({ date: new Date(), limit: 10 }, shown.callbacks);
    const likes = ionPhone.tasks.likeTask();
    const like = written(new Like(), ion, { feed: item });
    await likes.addLike(like);
    await until(() => shown.items.get('catch1')?.likeCount === 1);
    await expect(likes.addLike(like)).rejects.toMatchObject({ message: 'likeAlreadyExists' });

    const likers = hold<Like>();
    const likersTask = anaPhone.tasks.likeTask();
    const stop = likersTask.likes.observe(list, likers.callbacks);
    await until(() => [...likers.items.values()][0]?.user?.firstName === 'Ion');
    const asked = { userId: idOf(ion), feedsIds: ['other', 'catch1'] };
    expect(await ionPhone.tasks.feedTask().fetchLikedFeeds(asked)).toEqual(new Set(['catch1']));

    await likes.deleteLike({ feedId: 'catch1', user: ion });
    await until(() => shown.items.get('catch1')?.likeCount === 0 && likers.items.size === 0);
    feeds.allFeeds.reset();
    stop();
  });

  test('is commented on by one, who can take it back; the other is told', async () => {
    const told = hold<{ uuid?: string; type?: string }>();
    const notifications = anaPhone.tasks.notificationTask();
    const news = { userId: idOf(ana), date: new Date(0) };
    const stopNews = notifications.notifications.observe(news, told.callbacks);
    const shown = hold<Comment>();
    const thread = anaPhone.tasks.commentTask();
    const stopThread = thread.comments.observe(list, shown.callbacks);

    const comments = ionPhone.tasks.commentTask();
    const comment = written(new Comment(), ion, { text: 'Frumos!', feed: item });
    expect(await comments.addComment(comment)).toBe(comment);
    await until(() => shown.items.get(idOf(comment))?.text === 'Frumos!');
    await until(() => [...told.items.values()].some(({ type }) => type === 'user_catch_comment'));
    await comments.deleteComment(idOf(comment));
    await until(() => shown.items.size === 0);
    stopThread();
    stopNews();
  });
});

test('a water is reviewed by one and read by the other; the first one earns points', async () => {
  server.services.records.commit([
    { set: 'fishing_waters/w1', fields: { uuid: 'w1', name: 'Siret', isPrivate: false } },
  ]);
  const reviews = anaPhone.tasks.reviewTask();
  const shown = hold<Review>();
  const list = { entityId: 'w1', entityType: Review.Type.fishingWater, date: new Date(0) };
  const stopReviews = reviews.reviews.observe(list, shown.callbacks);
  const points = hold<{ uuid?: string; type?: string }>();
  const history = ionPhone.tasks.userTask();
  const earned = { userId: idOf(ion), date: new Date(0) };
  const stopPoints = history.experiences.observe(earned, points.callbacks);

  const fishingWater = Object.assign(new FishingWater(), { uuid: 'w1' });
  const review = written(new Review(), ion, { rating: 4, images: [new Image()], fishingWater });
  await ionPhone.tasks.reviewTask().addReview(review);
  await until(() => shown.items.get(idOf(review))?.images.length === 1);
  await until(() => [...points.items.values()].some(({ type }) => type === 'add_review'));
  await ionPhone.tasks.reviewTask().deleteReview(idOf(review));
  await until(() => shown.items.size === 0);
  stopReviews();
  stopPoints();
});

test('who comments on, likes or reviews what is gone meanwhile is told so', async () => {
  const { tasks } = ionPhone;
  const feed = Object.assign(new Feed(), { uuid: 'gone', type: Feed.Type.catch });
  const fishingSpot = Object.assign(new FishingSpot(), { uuid: 'gone' });
  const gone = { message: 'objectNotFound' };
  const comment = written(new Comment(), ion, { text: 'Frumos!', feed });
  await expect(tasks.commentTask().addComment(comment)).rejects.toMatchObject(gone);
  const like = written(new Like(), ion, { feed });
  await expect(tasks.likeTask().addLike(like)).rejects.toMatchObject(gone);
  const review = written(new Review(), ion, { rating: 4, fishingSpot });
  await expect(tasks.reviewTask().addReview(review)).rejects.toMatchObject(gone);
});

test('a report names its reasons, which come in their order', async () => {
  server.services.records.commit(
    [2, 0, 1].map((index) => ({
      set: `report_reasons/catch/reasons/r${index}`,
      fields: { uuid: `r${index}`, title: `Motiv ${index}`, index },
    })),
  );
  const reports = ionPhone.tasks.reportTask();
  const { items: reasons } = await reports.reasons.fetchPage({
    type: Report.Reason.Type.catch,
    limit: 20,
  });
  expect(reasons.map(({ uuid }) => uuid)).toEqual(['r0', 'r1', 'r2']);
  const entity = { entityUuid: 'catch1', entityType: Report.Reason.Type.catch };
  const report = written(new Report(), ion, { ...entity, reasons: reasons.slice(1) });
  await reports.addReport(report);
  expect(server.services.records.get(`reports/${report.uuid}`)).toMatchObject({
    text: null,
    isResolved: false,
    user: { uuid: ion.uuid, avatarImage: null },
    reasons: [{ title: 'Motiv 1' }, { title: 'Motiv 2' }],
  });
});

test('a picture that one uploads is there for the other', async () => {
  const image = new Image();
  const reference = new ImageService.Reference(idOf(ana), ImageService.Folder.users, '');
  const images = anaPhone.tasks.imageTask();
  await expect(images.uploadImage({ reference, image })).rejects.toMatchObject({
    message: 'storageNoImageUri',
  });
  const pixel =
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
  image.uri = `data:image/png;base64,${pixel}`;
  await images.uploadImage({ reference, image });
  await server.settle();
  for (const size of ['', '200x200']) {
    const url = ionPhone.tasks
      .imageTask()
      .fetchImageUrl({ reference: { ...reference, size }, image });
    expect((await fetch(url)).status).toBe(200);
  }
});
