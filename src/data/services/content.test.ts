import { TaskEnvironment } from '@/core/TaskEnvironment';
import { Bounds } from '@/data/models/Bounds';
import { Feed } from '@/data/models/Feed';
import { FishingSpot } from '@/data/models/FishingSpot';
import { FishingWater } from '@/data/models/FishingWater';
import { Image } from '@/data/models/Image';
import { Like } from '@/data/models/Like';
import { Location } from '@/data/models/Location';
import { Review } from '@/data/models/Review';
import { Species } from '@/data/models/Species';
import type { User } from '@/data/models/User';
import type { Sorting } from '@/platform/cloud/documents.types';
import { lumaroBackend } from '../../../local-backend/lumaroBackend';
import { type Server, startServer } from '../../../local-backend/server';
import { type Phone, openPhone } from '../../../tests/support/openPhone';
import { hold, idOf, register, written } from '../../../tests/support/people';
import { until } from '../../../tests/support/until';
import { CatchTask } from './catches/CatchTask';
import { FishingSpotTask } from './fishingSpots/FishingSpotTask';
import { FishingWaterTask } from './fishingWaters/FishingWaterTask';
import type { PostEntries } from './posts/postDocuments';
import { PostTask } from './posts/PostTask';
import type { Edit } from './shared/entries';

// Ana writes, Ion reads and must not change it.

let server: Server;
let anaPhone: Phone;
let ionPhone: Phone;
let ana: User;
let ion: User;

const corner = new Location(44.7, 26.1);
const snagov = Object.assign(new FishingWater(), {
  uuid: 'snagov',
  name: 'Lacul Snagov',
  bounds: new Bounds(new Location(44.8, 26.2), corner),
});
const carp = Object.assign(new Species(), { uuid: 'carp', name: 'Crap', image: new Image() });
const pike = Object.assign(new Species(), { uuid: 'pike', name: 'Știucă' });

const opening = new Date();
const refused = { message: 'disabledUser' };
const gone = { message: 'objectNotFound' };

beforeAll(async () => {
  server = await startServer({ folder: null, backend: lumaroBackend });
  [anaPhone, ionPhone] = [openPhone(server), openPhone(server)];
  ana = await register(anaPhone, 'Ana');
  ion = await register(ionPhone, 'Ion');
  addWaters();
  await server.settle();
});

afterAll(async () => {
  await Promise.all([anaPhone.close(), ionPhone.close()]);
  await server.stop();
});

function addWaters() {
  const createdAt = new Date(0);
  const bounds = {
    northEast: { latitude: 44.8, longitude: 26.2 },
    southWest: { latitude: 44.7, longitude: 26.1 },
  };
  const waters = [
    { uuid: 'snagov', name: 'Lacul Snagov', rating: 3, isPrivate: false, countyIds: ['IF'] },
    { uuid: 'olt', name: 'Olt', rating: 5, isPrivate: false, countyIds: ['VL', 'OT'] },
    { uuid: 'pond', name: 'Balta Verde', rating: 4, isPrivate: true, countyIds: ['IF'] },
  ];
  server.services.records.commit(
    waters.map((water) => ({
      set: `fishing_waters/${water.uuid}`,
      fields: {
        ...water,
        bounds,
        createdAt,
        searchWords: water.name.toLowerCase().split(' '),
        followerCount: 0,
      },
    })),
  );
}

test('a catch is written, changed and deleted, and every list follows', async () => {
  const catches = anaPhone.tasks.catchTask();
  const reader = ionPhone.tasks.catchTask();
  const ofWater = hold<Feed>();
  const records = hold<Feed>();
  const openedCatch = hold<Feed>();
  const date = opening;
  const stopWaterCatches = reader.waterCatches.observe(
    { fishingWaterId: 'snagov', date },
    ofWater.callbacks,
  );
  const recordsOfAna = { userId: idOf(ana), date, showPersonalRecords: true };
  const stopRecords = reader.userCatches.observe(recordsOfAna, records.callbacks);

  const feed = written(new Feed(), ana, {
    type: Feed.Type.catch,
    fishingWater: snagov,
    species: [carp],
    images: [new Image()],
    location: corner,
    weight: 4.5,
    capturedAt: new Date(1000),
    isPersonalRecord: true,
  });
  const id = idOf(feed);
  expect(await catches.addCatch(feed)).toBe(feed);
  await until(() => ofWater.items.has(id) && records.items.has(id));
  expect(await reader.fetchCatch(id)).toMatchObject({
    user: { uuid: ana.uuid, firstName: 'Ana' },
    fishingWater: { name: 'Lacul Snagov', bounds: { southWest: corner } },
    species: [{ uuid: 'carp', name: 'Crap', image: { uuid: carp.image?.uuid } }],
    location: corner,
    weight: 4.5,
    capturedAt: new Date(1000),
  });

  const edit = () => ({ species: [pike], weight: null, isPersonalRecord: false });
  await expect(reader.updateCatch(id, edit)).rejects.toMatchObject(refused);
  await expect(reader.deleteCatch(id)).rejects.toMatchObject(refused);
  const stopCatch = reader.observeCatchUpdates(id, {
    success: (item) => openedCatch.items.set(idOf(item), item),
    failure: () => openedCatch.items.clear(),
  });
  await catches.updateCatch(id, edit);
  await until(() => openedCatch.items.get(id)?.isPersonalRecord === false);
  await until(() => ofWater.items.get(id)?.species[0]?.name === 'Știucă');
  await until(() => records.items.size === 0);
  expect(server.services.records.get(`catches/${id}`)).toMatchObject({
    speciesIds: ['pike'],
    weight: null,
    images: [expect.anything()],
    capturedAt: new Date(1000),
    location: corner,
  });

  await catches.deleteCatch(id);
  await until(() => ofWater.items.size === 0 && openedCatch.items.size === 0);
  await expect(reader.fetchCatch(id)).rejects.toMatchObject(gone);
  await expect(catches.updateCatch(id, edit)).rejects.toMatchObject({
    message: 'objectNoDocument',
  });
  expect(server.services.records.get(`catches/${id}`)).toBeNull();
  for (const stop of [stopCatch, stopWaterCatches, stopRecords]) stop();
});

test('a post is written, changed and deleted, and every list follows', async () => {
  const posts = anaPhone.tasks.postTask();
  const reader = ionPhone.tasks.postTask();
  const shown = hold<Feed>();
  const stop = reader.userPosts.observe({ userId: idOf(ana), date: opening }, shown.callbacks);
  const type = Feed.Type.userPost;
  const feed = written(new Feed(), ana, { type, description: 'Bună dimineața!' });
  const post = { id: idOf(feed), type };

  await posts.addPost(feed);
  await until(() => shown.items.has(post.id));
  expect(await reader.fetchPost(post)).toMatchObject({
    type,
    description: feed.description,
  });
  const addPhoto: Edit<PostEntries> = ({ images = [] }) => ({
    images: [...images, new Image()],
  });
  await expect(reader.updatePost(post, addPhoto)).rejects.toMatchObject(refused);
  await Promise.all([
    posts.updatePost(post, addPhoto),
    posts.updatePost(post, addPhoto),
    posts.updatePost(post, () => ({ description: 'Bună seara!' })),
  ]);
  await until(() => shown.items.get(post.id)?.images.length === 2);
  await until(() => shown.items.get(post.id)?.description === 'Bună seara!');
  await posts.deletePost(post);
  await until(() => shown.items.size === 0);
  await expect(posts.updatePost(post, addPhoto)).rejects.toMatchObject({
    message: 'objectNoDocument',
  });
  stop();
});

test('a post of an unknown kind is nowhere', async () => {
  const posts = anaPhone.tasks.postTask();
  const noCollection = { message: 'objectNoCollection' };
  const post = { id: 'p1', type: Feed.Type.catch };
  await expect(posts.fetchPost(post)).rejects.toMatchObject(noCollection);
  await expect(posts.addPost(new Feed())).rejects.toMatchObject(noCollection);
  await expect(posts.deletePost(post)).rejects.toMatchObject(noCollection);
  const failure = jest.fn();
  posts.observePostUpdates(post.id, post.type, { success: jest.fn(), failure });
  expect(failure).toHaveBeenCalledWith(expect.objectContaining(noCollection));
});

test('a fishing spot is written, changed and deleted, and every list follows', async () => {
  const spots = anaPhone.tasks.fishingSpotTask();
  const reader = ionPhone.tasks.fishingSpotTask();
  const shown = hold<FishingSpot>();
  const list = { fishingWaterId: 'snagov', date: opening };
  const stop = reader.waterSpots.observe(list, shown.callbacks);
  const fields = { name: 'Sub salcie', fishingWater: snagov, location: corner };
  const fishingSpot = written(new FishingSpot(), ana, fields);
  const id = idOf(fishingSpot);

  await spots.addFishingSpot(fishingSpot);
  await until(() => shown.items.has(id));
  expect(await reader.fetchFishingSpot(id)).toMatchObject({
    name: 'Sub salcie',
    location: corner,
    rating: 0,
  });
  await expect(reader.deleteFishingSpot(id)).rejects.toMatchObject(refused);
  const rename = () => ({ name: 'La ponton' });
  await spots.updateFishingSpot(id, rename);
  await until(() => shown.items.get(id)?.name === 'La ponton');
  await spots.deleteFishingSpot(id);
  await until(() => shown.items.size === 0);
  await expect(spots.updateFishingSpot(id, rename)).rejects.toMatchObject({
    message: 'objectNoDocument',
  });
  stop();
});

describe('what is saved again, because the answer got lost,', () => {
  const first = new Date(1000);
  const edited = { createdAt: new Date(2000), description: 'Acum cu text' };
  const kept = { createdAt: first, description: 'Acum cu text' };

  test.each([Feed.Type.catch, Feed.Type.userPost])('keeps the likes of a %s', async (type) => {
    const { tasks } = anaPhone;
    const save = (feed: Feed) =>
      type === Feed.Type.catch ? tasks.catchTask().addCatch(feed) : tasks.postTask().addPost(feed);
    const feed = written(new Feed(), ana, { type, createdAt: first, fishingWater: snagov });
    await save(feed);
    const like = written(new Like(), ion, { feed });
    await ionPhone.tasks.likeTask().addLike(like);
    await server.settle();
    await save(Object.assign(new Feed(), feed, edited, { fishingWater: undefined }));
    const collection = type === Feed.Type.catch ? 'catches' : 'user_posts';
    const stored = server.services.records.get(`${collection}/${idOf(feed)}`);
    expect(stored).toMatchObject({ ...kept, likeCount: 1, fishingWater: null });
  });

  test('keeps the rating of a fishing spot', async () => {
    const spots = anaPhone.tasks.fishingSpotTask();
    const fishingSpot = written(new FishingSpot(), ana, { createdAt: first });
    await spots.addFishingSpot(fishingSpot);
    const review = written(new Review(), ion, { rating: 4, fishingSpot });
    await ionPhone.tasks.reviewTask().addReview(review);
    await server.settle();
    const again = Object.assign(new FishingSpot(), fishingSpot, edited);
    await spots.addFishingSpot(again);
    const stored = server.services.records.get(`fishing_spots/${idOf(fishingSpot)}`);
    expect(stored).toMatchObject({ ...kept, rating: 4, reviewCount: 1 });
  });
});

const place = { location: corner, isLocationVisible: true, fishingWater: snagov };

test.each<[string, Feed.Type | null, (phone: Phone, id: string) => Promise<void>]>([
  ['catches', Feed.Type.catch, ({ tasks }, id) => tasks.catchTask().updateCatch(id, () => place)],
  [
    'user_posts',
    Feed.Type.userPost,
    ({ tasks }, id) => tasks.postTask().updatePost({ id, type: Feed.Type.userPost }, () => place),
  ],
  [
    'fishing_spots',
    null,
    ({ tasks }, id) => tasks.fishingSpotTask().updateFishingSpot(id, () => place),
  ],
])('%s can get another place', async (collection, type, update) => {
  const path = `${collection}/${collection}1`;
  const fields = { uuid: `${collection}1`, type, user: { uuid: idOf(ana) }, description: 'Salut' };
  server.services.records.commit([{ set: path, fields }]);
  await update(anaPhone, fields.uuid);
  expect(server.services.records.get(path)).toMatchObject({
    ...place,
    description: 'Salut',
    fishingWater: { uuid: 'snagov' },
  });
});

describe('waters', () => {
  const namesOf = (waters: FishingWater[]) => waters.map(({ name }) => name);

  test('are listed by rating, of one county or kind', async () => {
    const bestFirst: Sorting = { field: 'rating', direction: 'desc' };
    const list = async (filter: { countyId?: string; isPrivate?: boolean }) => {
      const waters = ionPhone.tasks.fishingWaterTask();
      const request = { order: bestFirst, limit: 10, ...filter };
      return namesOf((await waters.waters.fetchPage(request)).items);
    };
    expect(await list({})).toEqual(['Olt', 'Balta Verde', 'Lacul Snagov']);
    expect(await list({ isPrivate: false })).toEqual(['Olt', 'Lacul Snagov']);
    expect(await list({ countyId: 'IF' })).toEqual(['Balta Verde', 'Lacul Snagov']);
    expect(await list({ countyId: 'IF', isPrivate: false })).toEqual(['Lacul Snagov']);
  });

  test('are found by a word of their name, and by their ids in the order asked for', async () => {
    const waters = ionPhone.tasks.fishingWaterTask();
    const search = async (searchedText: string) =>
      namesOf((await waters.foundWaters.fetchPage({ limit: 10, searchedText })).items);
    expect(await search('SNAGOV, lângă București')).toEqual(['Lacul Snagov']);
    expect(await search('!')).toEqual([]);
    const ids = ['pond', 'dried out', 'olt'];
    expect(namesOf(await waters.fetchFishingWatersByIds(ids))).toEqual(['Balta Verde', 'Olt']);
  });

  test('are followed and left again', async () => {
    const waters = ionPhone.tasks.fishingWaterTask();
    const followed = hold<FishingWater>();
    const seen = hold<FishingWater>();
    const list = { userId: idOf(ion), date: opening };
    const stopList = waters.followedWaters.observe(list, followed.callbacks);
    const stopWater = waters.observeFishingWaterUpdates('snagov', {
      success: (water) => seen.items.set('snagov', water),
      failure() {},
    });
    const follow = { fishingWaterId: 'snagov', user: ion };
    const check = { fishingWaterId: 'snagov', userId: idOf(ion) };
    await waters.followFishingWater(follow);
    await until(() => followed.items.has('snagov'));
    await until(() => seen.items.get('snagov')?.followerCount === 1);
    expect(await waters.fetchFollowedFishingWater(check)).toBe(true);
    const { items } = await waters.followers.fetchPage({ ...check, limit: 10 });
    expect(items.map(({ firstName }) => firstName)).toEqual(['Ion']);
    await waters.unfollowFishingWater(follow);
    await until(() => followed.items.size === 0);
    expect(await waters.fetchFollowedFishingWater(check)).toBe(false);
    stopList();
    stopWater();
  });

  test('tell their services, contacts, regulations and closed days, newest first', async () => {
    const add = (
      list: string,
      id: string,
      fields: { [field: string]: string | number | Date },
    ) => ({
      set: `fishing_waters/pond/${list}/${id}`,
      fields: { uuid: id, ...fields },
    });
    const [older, newer] = [new Date(1000), new Date(2000)];
    server.services.records.commit([
      add('services', 's1', { createdAt: older, name: 'Partidă de zi', price: 80 }),
      add('services', 's2', { createdAt: newer, name: 'Parcare' }),
      add('contacts', 'c1', { createdAt: older, name: 'Vasile', phoneNumber: '0700' }),
      add('regulations', 'r1', { createdAt: older, title: 'Fără foc' }),
      add('inactive_periods', 'i1', { createdAt: older, startedAt: older, endedAt: newer }),
    ]);
    const waters = ionPhone.tasks.fishingWaterTask();
    const page = { fishingWaterId: 'pond', limit: 1 };
    expect(await waters.services.fetchPage(page)).toMatchObject({
      items: [{ name: 'Parcare', price: 0 }],
      isLast: false,
    });
    expect((await waters.services.fetchPage(page)).items).toMatchObject([{ price: 80 }]);
    expect(await waters.services.fetchPage(page)).toEqual({ items: [], isLast: true });
    expect((await waters.contacts.fetchPage(page)).items).toMatchObject([{ phoneNumber: '0700' }]);
    expect((await waters.regulations.fetchPage(page)).items).toMatchObject([{ uuid: 'r1' }]);
    const { items } = await waters.inactivePeriods.fetchPage(page);
    expect(items).toMatchObject([{ uuid: 'i1', startedAt: older, endedAt: newer }]);
  });
});

test('species come by name, counties by what is asked for', async () => {
  server.services.records.commit([
    { set: 'species/pike', fields: { uuid: 'pike', name: 'Știucă' } },
    { set: 'species/wels', fields: { uuid: 'wels', name: 'Somn' } },
    { set: 'species/zander', fields: { uuid: 'zander', name: 'Șalău' } },
    { set: 'species/zope', fields: { uuid: 'zope', name: 'Zglăvoacă' } },
    { set: 'species/carp', fields: { uuid: 'carp', name: 'Crap', commonName: 'Ciuciulean' } },
    ...[2, 0, 5].map((count) => ({
      set: `counties/c${count}`,
      fields: { uuid: `c${count}`, privateFishingWatersCount: count },
    })),
  ]);
  const species = await ionPhone.tasks.speciesTask().fetchSpecies();
  expect(species.map(({ name }) => name)).toEqual(['Crap', 'Somn', 'Șalău', 'Știucă', 'Zglăvoacă']);
  const counties = async (hasPrivateFishingWaters?: boolean) => {
    const order: Sorting = { field: 'privateFishingWatersCount', direction: 'desc' };
    const request = { order, hasPrivateFishingWaters };
    const answer = await ionPhone.tasks.countyTask().fetchCounties(request);
    return answer.map(({ uuid }) => uuid);
  };
  expect(await counties()).toEqual(['c5', 'c2', 'c0']);
  expect(await counties(true)).toEqual(['c5', 'c2']);
  expect(await counties(false)).toEqual(['c0']);
});

test('without a backend everything is answered at once, from memory', async () => {
  const environment = TaskEnvironment.memory;
  const [catches, posts] = [new CatchTask(environment), new PostTask(environment)];
  const [spots, waters] = [new FishingSpotTask(environment), new FishingWaterTask(environment)];
  const stub = { uuid: 'testUuId' };
  const answers = [
    await catches.addCatch(new Feed()),
    await catches.fetchCatch('c1'),
    await posts.fetchPost({ id: 'p1', type: undefined }),
    await spots.fetchFishingSpot('s1'),
    await waters.fetchFishingWater('w1'),
  ];
  expect(answers).toMatchObject([stub, stub, stub, stub, stub]);
  await catches.updateCatch('c1', () => ({ isPersonalRecord: false }));
  await posts.deletePost({ id: 'p1', type: undefined });
  const success = jest.fn();
  posts.observePostUpdates('p1', undefined, { success, failure: jest.fn() });
  expect(success).toHaveBeenCalledWith(expect.objectContaining(stub));
  const page = { userId: 'u1', date: opening, limit: 10 };
  spots.userSpots.fetchPage(page, { success, failure: jest.fn() });
  expect(success).toHaveBeenLastCalledWith(expect.objectContaining({ added: [] }));
});
