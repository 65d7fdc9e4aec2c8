import { Report } from '@/data/models/Report';
import { loadSampleWorld } from '../../tests/support/sampleWorld';
import type { BackendServices } from '../backend';
import type { Fields } from '../database/records';
import { FEED_COLLECTIONS } from '../duties/feeds';
import { dateAt, isMap, mapsAt, textAt } from '../fields';
import { lumaroBackend } from '../lumaroBackend';
import { type Server, startServer } from '../server';
import { waterNamed } from './places';
import { emptyWorld } from './sampleWorld';

let server: Server;
beforeAll(async () => {
  server = await startServer({ backend: lumaroBackend, snapshot: await loadSampleWorld() });
});
afterAll(() => server.stop());

const countOf = (collection: string) => server.services.records.list(collection).length;

it.each([
  // Catches, records, posts, spots, followers, notifications.
  ['ana', [25, 3, 12, 11, 21, 27]],
  ['ion', [8, 1, 6, 3, 14, null]],
  ['mihai', [12, 3, 1, 0, 7, null]],
  ['elena', [0, 0, 0, 0, 0, 0]],
])('%s has what the sample promises, in counts and in lists', (uid, numbers) => {
  const [catches, records, posts, spots, followers, notifications] = numbers;
  expect(server.services.records.get(`users/${uid}`)).toMatchObject({
    catchCount: catches,
    personalRecordCount: records,
    postCount: posts,
    fishingSpotCount: spots,
    followerCount: followers,
  });
  expect(countOf(`users/${uid}/catches`)).toBe(catches);
  expect(countOf(`users/${uid}/user_posts`)).toBe(posts);
  expect(countOf(`users/${uid}/fishing_spots`)).toBe(spots);
  expect(countOf(`users/${uid}/followers`)).toBe(followers);
  if (notifications !== null) expect(countOf(`users/${uid}/notifications`)).toBe(notifications);
});

it("has texts as long as they may be, and Ion's newest catch with one like only", () => {
  const { records } = server.services;
  const [newest] = records.list('users/ion/catches', {
    orderBy: [['createdAt', 'desc']],
    limit: 1,
  });
  expect(newest?.fields).toMatchObject({ likeCount: 1, commentCount: 0 });
  expect(newest?.fields.images).toHaveLength(3);
  expect(newest?.fields.description).toHaveLength(250);
  expect(records.get('users/mihai')?.description).toHaveLength(250);
});

it("keeps Ana's catch at Snagov a secret, the only one there", () => {
  const waterUuid = waterNamed('Lacul Snagov').id;
  const where: [string, string][] = [['fishingWater.uuid', waterUuid]];
  const catches = server.services.records.list('users/ana/catches', { where });
  expect(catches.map(({ fields }) => fields.isLocationVisible)).toEqual([false]);
});

it('tells of Snagov what several people caught, wrote and found there', () => {
  const path = `fishing_waters/${waterNamed('Lacul Snagov').id}`;
  const authorsOf = (list: string) =>
    new Set(
      server.services.records.list(`${path}/${list}`).map((it) => textAt(it.fields, 'user.uuid')),
    );
  for (const list of ['catches', 'fishing_water_posts', 'fishing_spots']) {
    expect(authorsOf(list).size).toBeGreaterThan(2);
  }
});

it('counts as many likes and comments as there are', () => {
  const works = FEED_COLLECTIONS.flatMap((list) => server.services.records.list(list));
  const counted = works.map(({ fields }) => [fields.likeCount, fields.commentCount]);
  expect(counted).toEqual(
    works.map(({ path }) => [countOf(`${path}/likes`), countOf(`${path}/comments`)]),
  );
});

it('lets people talk about what is there already', () => {
  const { records } = server.services;
  const timeOf = (fields: Fields | null) => dateAt(fields, 'createdAt')?.getTime() ?? 0;
  const comments = records.list('comments');
  expect(comments.length).toBeGreaterThan(100);
  const tooEarly = comments.filter(
    ({ fields }) =>
      timeOf(fields) <= timeOf(records.get(`all_feeds/${textAt(fields, 'feed.uuid')}`)),
  );
  expect(tooEarly).toEqual([]);
});

it('offers reasons for every kind of report', () => {
  const kinds = Object.values(Report.Reason.Type);
  expect(kinds.filter((kind) => countOf(`report_reasons/${kind}/reasons`) === 0)).toEqual([]);
});

it('fills every page of Balta Verde', () => {
  const path = `fishing_waters/${waterNamed('Balta Verde').id}`;
  const lists = ['services', 'contacts', 'regulations', 'inactive_periods', 'reviews'];
  expect(lists.map((list) => countOf(`${path}/${list}`))).toEqual([25, 3, 2, 2, 13]);
  const water = server.services.records.get(path);
  expect(water).toMatchObject({ isPrivate: true, reviewCount: 13 });
  expect(water?.species).toHaveLength(8);
});

it('has more than one page of what people say, like and recommend', () => {
  const { records } = server.services;
  const longest = (list: string) =>
    Math.max(
      ...FEED_COLLECTIONS.flatMap((name) => records.list(name)).map(({ path }) =>
        countOf(`${path}/${list}`),
      ),
    );
  expect([longest('likes'), longest('comments')]).toEqual([30, 23]);
  const snagov = `fishing_waters/${waterNamed('Lacul Snagov').id}`;
  expect(countOf(`${snagov}/fishing_water_posts`)).toBe(13);
});

it('shows every catch in a photo of its own', () => {
  const { records, files } = server.services;
  const photos = records.list('catches').map(({ id, fields }) => {
    const uuid = textAt(mapsAt(fields, 'images')[0] ?? null, 'uuid');
    return files.read(`catches/${id}/images/${uuid}/${uuid}`)?.toString('base64') ?? null;
  });
  expect(photos).not.toContain(null);
  expect(new Set(photos).size).toBe(photos.length);
});

/** Of the images that documents name. */
function missingPictures({ records, files }: BackendServices): string[] {
  const folders = [
    ['users', 'users'],
    ['catches', 'catches'],
    ['user_posts', 'posts'],
    ['fishing_water_posts', 'posts'],
    ['fishing_spots', 'fishing_spots'],
    ['fishing_waters', 'fishing_waters'],
    ['species', 'species'],
    ['reviews', 'reviews'],
  ] as const;
  const imagesOf = ({ images, image, avatarImage, coverImage }: Fields) =>
    [images, image, avatarImage, coverImage].flat().filter(isMap);
  return folders.flatMap(([collection, folder]) =>
    records.list(collection).flatMap(({ id, fields }) =>
      imagesOf(fields)
        .map(({ uuid }) => `${folder}/${id}/images/${uuid}/${uuid}_600x600`)
        .filter((path) => files.read(path) === null),
    ),
  );
}

it('has a picture for every image that a document names', () => {
  expect(missingPictures(server.services)).toEqual([]);
});

it('leaves an empty world what the app needs to save a catch, show a water and report', async () => {
  const empty = await startServer({ snapshot: await emptyWorld() });
  const { records } = empty.services;
  const needed = ['species', 'fishing_waters', 'counties', 'report_reasons/catch/reasons'];
  expect(needed.map((list) => records.list(list).length)).toEqual(needed.map(countOf));
  expect(missingPictures(empty.services)).toEqual([]);
  const samples = ['users', 'catches', 'announcements'];
  expect(samples.flatMap((list) => records.list(list))).toEqual([]);
  await empty.stop();
});
