import type { Fields, Records, Write } from '../database/records';
import { idAt, textAt, valueAt } from '../fields';
import { type Occasion, keepDocument, whenChanged } from './Duty';
import { type List, keepEntry, one } from './lists';

/** Where catches and posts are written; everything else that shows them holds copies. */
export const FEED_COLLECTIONS = ['catches', 'user_posts', 'fishing_water_posts'] as const;

/** A catch stands in the lists of its author and of its water. */
const listCatches = whenChanged('catches/{item}', (occasion, records) =>
  keepCopies(records, occasion, occasion.item, ({ author, water }) => [
    ...listOf(author, 'catches', { catchCount: one, personalRecordCount: isPersonalRecord }),
    ...listOf(water, 'catches', { catchCount: one }),
  ]),
);

/** So do posts: a user's post counts as one about the water at which it was written. */
const listUserPosts = whenChanged('user_posts/{item}', (occasion, records) =>
  keepCopies(records, occasion, occasion.item, ({ author, water }) => [
    ...listOf(author, 'user_posts', { postCount: one }),
    ...listOf(water, 'fishing_water_posts', { postCount: one }),
  ]),
);

const listFishingWaterPosts = whenChanged('fishing_water_posts/{item}', (occasion, records) =>
  keepCopies(records, occasion, occasion.item, ({ water }) =>
    listOf(water, 'fishing_water_posts', { postCount: one }),
  ),
);

/** At a private water people's spots are their own affair; it lists only its own stands. */
const listFishingSpots = whenChanged('fishing_spots/{item}', (occasion, records) =>
  keepCopies(records, occasion, occasion.item, ({ author, water, isPrivate }) => [
    ...listOf(author, 'fishing_spots', { fishingSpotCount: one }),
    ...(author && isPrivate ? [] : listOf(water, 'fishing_spots', { fishingSpotCount: one })),
  ]),
);

/** Everybody's feed holds every catch and post, a follower's feed those of the people followed. */
const fillFeeds = FEED_COLLECTIONS.map((collection) =>
  whenChanged(`${collection}/{item}`, ({ item, before, now }, records) => [
    ...keepDocument(records, `all_feeds/${item}`, now),
    ...followersOf(records, 'users', idAt(now ?? before, 'user.uuid')).flatMap((follower) =>
      keepDocument(records, `users/${follower}/following_feeds/${item}`, now),
    ),
  ]),
);

/** Who follows somebody finds what they wrote before, and no longer after unfollowing. */
const fillFeedOfNewFollower = whenChanged(
  'users/{author}/followers/{follower}',
  ({ author, follower, now }, records) => {
    const feed = `users/${follower}/following_feeds`;
    const where: [string, string][] = [['user.uuid', author]];
    const works = now ? FEED_COLLECTIONS.flatMap((name) => records.list(name, { where })) : [];
    const present = new Set(works.map(({ id }) => id));
    const gone = records.list(feed, { where }).filter(({ id }) => !present.has(id));
    return [
      ...gone.map(({ path }): Write => ({ delete: path })),
      ...works.flatMap(({ id, fields }) => keepDocument(records, `${feed}/${id}`, fields)),
    ];
  },
);

export const feedDuties = [
  listCatches,
  listUserPosts,
  listFishingWaterPosts,
  listFishingSpots,
  ...fillFeeds,
  fillFeedOfNewFollower,
];

const COLLECTION_OF_TYPE = new Map([
  ['catch', 'catches'],
  ['user_post', 'user_posts'],
  ['fishing_water_post', 'fishing_water_posts'],
]);

/** Where the catch or post stands that a "feed" map {uuid, type} names. */
export function pathOfFeed(feed: Fields | null): string | null {
  const uuid = idAt(feed, 'uuid');
  const collection = COLLECTION_OF_TYPE.get(textAt(feed, 'type') ?? '');
  return uuid && collection ? `${collection}/${uuid}` : null;
}

interface Belonging {
  author: string | null;
  water: string | null;
  isPrivate: boolean;
}

export function followersOf(
  records: Records,
  collection: 'users' | 'fishing_waters',
  id: string | null,
): string[] {
  return id ? records.list(`${collection}/${id}/followers`).map((follower) => follower.id) : [];
}

function belongingOf(item: Fields): Belonging {
  const author = idAt(item, 'user.uuid');
  const water = idAt(item, 'fishingWater.uuid');
  return {
    author: author && `users/${author}`,
    water: water && `fishing_waters/${water}`,
    isPrivate: valueAt(item, 'fishingWater.isPrivate') === true,
  };
}

const isPersonalRecord = (item: Fields) => Number(item.isPersonalRecord === true);

function listOf(
  owner: string | null,
  collection: string,
  counts: { [field: string]: (item: Fields) => number },
): List[] {
  if (!owner) return [];
  const path = `${owner}/${collection}`;
  const countsOfOwner = Object.entries(counts).map(([field, amount]) => ({
    document: owner,
    field,
    amount,
  }));
  return [{ path, counts: countsOfOwner }];
}

function keepCopies(
  records: Records,
  { before, now }: Occasion,
  id: string,
  listsOf: (belonging: Belonging) => List[],
): Write[] {
  const lists = now ? listsOf(belongingOf(now)) : [];
  const left = before
    ? listsOf(belongingOf(before)).filter(({ path }) => !lists.some((list) => list.path === path))
    : [];
  return [
    ...lists.flatMap((list) => keepEntry(records, list, id, now)),
    ...left.flatMap((list) => keepEntry(records, list, id, null)),
  ];
}
