import { Level } from '@/data/models/Level';
import type { Fields, Write } from '../database/records';
import { addLike, removeLike } from './likes';
import { LEVELS } from './people';
import { addCatch, addPost, follow, newWorld, person, say, TODAY, WATERS } from './testWorld';
import type { InstantBackend } from '../InstantBackend';

type Step = Write | ((backend: InstantBackend) => Write[]);

interface Case {
  it: string;
  /** Each is done, with all that follows from it, before the next. */
  after: Step[];
  /** Fields by path; null where no document may be. */
  finds: { [path: string]: Fields | null };
  /** What else must be so. */
  holds?: (backend: InstantBackend) => void;
}

const writesOf = (step: Step, backend: InstantBackend) =>
  typeof step === 'function' ? step(backend) : [step];
/** Not today. */
const on =
  (date: Date, step: Step): Step =>
  (backend) => {
    backend.write(writesOf(step, backend), date);
    return [];
  };
/** All are done before anything follows from the first. */
const atOnce =
  (...steps: Step[]): Step =>
  (backend) => {
    for (const step of steps) backend.records.commit(writesOf(step, backend));
    return [];
  };
const like =
  (item: string, liker: string): Step =>
  ({ records }) =>
    addLike(records, item, liker, {
      uuid: `like-${liker}`,
      createdAt: new Date(),
      user: person(liker),
      feed: { uuid: item.split('/')[1] ?? '', type: 'catch' },
    });
const unlike =
  (item: string, liker: string): Step =>
  ({ records }) =>
    removeLike(records, item, liker);
const listOf = (backend: InstantBackend, collection: string) =>
  backend.records.list(collection).map(({ fields }) => fields);
const told = (backend: InstantBackend, uid: string) =>
  listOf(backend, `users/${uid}/notifications`).map(({ type }) => type);

const comment = (uuid: string, author: string, others: Fields = {}): Write => {
  const about = { feed: { uuid: 'c1', type: 'catch' } };
  return { set: `comments/${uuid}`, fields: say(uuid, author, about, others) };
};
const review = (uuid: string, author: string, rating: number, others: Fields = {}): Write => {
  const about = { fishingWater: { uuid: 'snagov', isPrivate: false }, fishingSpot: null, rating };
  return { set: `reviews/${uuid}`, fields: say(uuid, author, about, others) };
};
const spot = (
  uuid: string,
  author: string | null,
  fishingWater: Fields,
  others: Fields = {},
): Write => ({
  set: `fishing_spots/${uuid}`,
  fields: { uuid, createdAt: TODAY, user: author && person(author), fishingWater, ...others },
});
const OF_SPOT = { fishingWater: null, fishingSpot: { uuid: 's1' } };
const EARLIER = new Date('2025-05-11T08:00:00Z');
const LAST_WEEK = new Date('2025-06-04T08:00:00Z');
/** The private pond, in the words of somebody who wants to be in its list. */
const FAKE = { ...WATERS.balta, name: 'Balta Mea', isPrivate: false };

const everyPlaceOfC1 = [
  'catches/c1',
  'all_feeds/c1',
  'users/ana/catches/c1',
  'fishing_waters/snagov/catches/c1',
  'users/ion/following_feeds/c1',
];
const inEveryPlace = (fields: Fields | null) =>
  Object.fromEntries(everyPlaceOfC1.map((path) => [path, fields]));

const SUBJECTS: { [subject: string]: Case[] } = {
  'catches, posts and spots': [
    {
      it: 'a catch shows in every list, and is counted',
      after: [follow('users/ana', 'ion'), addCatch('c1', 'ana', { isPersonalRecord: true })],
      finds: {
        ...inEveryPlace({ uuid: 'c1', createdAt: new Date('2025-06-11T08:00:00Z') }),
        'users/ana': { catchCount: 1, personalRecordCount: 1 },
        'fishing_waters/snagov': { catchCount: 1 },
      },
    },
    {
      it: 'an edit shows everywhere',
      after: [
        follow('users/ana', 'ion'),
        addCatch('c1', 'ana', { isPersonalRecord: true }),
        { update: 'catches/c1', changes: { description: 'Crap', isPersonalRecord: false } },
      ],
      finds: {
        ...inEveryPlace({ description: 'Crap' }),
        'users/ana': { catchCount: 1, personalRecordCount: 0 },
      },
    },
    {
      it: 'a deleted catch leaves nothing behind',
      after: [
        follow('users/ana', 'ion'),
        addCatch('c1', 'ana', { isPersonalRecord: true }),
        like('catches/c1', 'ion'),
        comment('m1', 'ion'),
        { delete: 'catches/c1' },
      ],
      finds: {
        ...inEveryPlace(null),
        'comments/m1': null,
        'users/ion/liked_feeds/c1': null,
        'users/ana': { catchCount: 0, personalRecordCount: 0, experience: { pointCount: 0 } },
        'fishing_waters/snagov': { catchCount: 0 },
      },
      holds(backend) {
        expect(told(backend, 'ion')).toEqual([]);
        expect(told(backend, 'ana')).toEqual(['user_follow']);
        expect(backend.records.listGroup('likes')).toEqual([]);
        expect(backend.records.listGroup('comments')).toEqual([]);
        expect(backend.records.listGroup('catches_of_the_week')).toEqual([]);
      },
    },
    {
      it: 'a catch that is deleted and written anew at once knows its likes and comments',
      after: [
        addCatch('c1', 'ana'),
        ...['ion', 'mihai'].map((liker) => like('catches/c1', liker)),
        comment('m1', 'ion'),
        atOnce({ delete: 'catches/c1' }, addCatch('c1', 'ana'), unlike('catches/c1', 'ion')),
      ],
      finds: { 'all_feeds/c1': { likeCount: 1, commentCount: 1, lastComment: { uuid: 'm1' } } },
    },
    {
      it: 'a catch that moves to another water changes lists',
      after: [
        addCatch('c1', 'ana'),
        { update: 'catches/c1', changes: { fishingWater: WATERS.balta } },
      ],
      finds: {
        'fishing_waters/snagov/catches/c1': null,
        'fishing_waters/balta/catches/c1': { uuid: 'c1' },
        'fishing_waters/snagov': { catchCount: 0 },
        'fishing_waters/balta': { catchCount: 1 },
        'users/ana': { catchCount: 1 },
      },
    },
    {
      it: "a post about a water stands among the water's posts",
      after: [addPost('p1', 'ana')],
      finds: {
        'users/ana/user_posts/p1': { type: 'user_post' },
        'fishing_waters/snagov/fishing_water_posts/p1': { type: 'user_post' },
        'users/ana': { postCount: 1 },
        'fishing_waters/snagov': { postCount: 1 },
      },
    },
    {
      it: "at a private water, only its own stands are listed, not people's spots",
      after: [
        spot('s1', 'ana', WATERS.snagov),
        spot('s2', 'ana', WATERS.balta),
        spot('stand', null, WATERS.balta),
      ],
      finds: {
        'fishing_waters/snagov/fishing_spots/s1': { uuid: 's1' },
        'fishing_waters/balta/fishing_spots/s2': null,
        'fishing_waters/balta/fishing_spots/stand': { uuid: 'stand' },
        'users/ana/fishing_spots/s2': { uuid: 's2' },
        'users/ana': { fishingSpotCount: 2 },
        'fishing_waters/balta': { fishingSpotCount: 1 },
      },
    },
  ],

  'what phones believe': [
    {
      it: 'made-up names of people and waters are set right',
      after: [
        { set: 'users/ana/followers/ion', fields: { ...person('ana'), uuid: 'ion' } },
        addCatch('c1', 'ana', { user: { ...person('ion'), uuid: 'ana' }, fishingWater: FAKE }),
      ],
      finds: {
        'users/ana/followers/ion': { firstName: 'Ion', lastName: 'Popa' },
        ...inEveryPlace({ user: { firstName: 'Ana' }, fishingWater: WATERS.balta }),
        'fishing_waters/snagov/catches/c1': null,
        'fishing_waters/balta/catches/c1': { uuid: 'c1' },
      },
    },
    {
      it: 'a spot that calls a private water public stays out of its list, and its place hidden',
      after: [spot('s1', 'ana', FAKE, { isLocationVisible: true })],
      finds: {
        'fishing_waters/balta/fishing_spots/s1': null,
        'users/ana/fishing_spots/s1': { isLocationVisible: false, fishingWater: WATERS.balta },
      },
    },
    {
      it: 'a date that lies ahead counts as now',
      after: [
        follow('users/ana', 'ion'),
        addCatch('c1', 'ana', { createdAt: new Date('2999-01-01') }),
        comment('m1', 'ion', { createdAt: new Date('2999-01-01') }),
      ],
      finds: {
        ...inEveryPlace({ createdAt: TODAY, lastComment: { createdAt: TODAY } }),
        'catches/c1/comments/m1': { createdAt: TODAY },
      },
    },
    ...[EARLIER, null].map((createdAt): Case => ({
      it: `what is written again keeps its first date, ${createdAt ? 'its own' : 'that of its arrival'}`,
      after: [
        follow('users/ana', 'ion'),
        ...[
          addCatch('c1', 'ana', { createdAt }),
          spot('s1', 'ana', WATERS.snagov, { createdAt }),
          comment('m1', 'ion', { createdAt }),
          review('r1', 'ion', 5, { createdAt }),
        ].map((step) => on(EARLIER, step)),
        ...['catches/c1', 'fishing_spots/s1', 'comments/m1', 'reviews/r1'].map((path) => ({
          update: path,
          changes: { createdAt: TODAY },
        })),
      ],
      finds: {
        ...inEveryPlace({ createdAt: EARLIER, lastComment: { createdAt: EARLIER } }),
        'fishing_spots/s1': { createdAt: EARLIER },
        'fishing_waters/snagov/fishing_spots/s1': { createdAt: EARLIER },
        'comments/m1': { createdAt: EARLIER },
        'reviews/r1': { createdAt: EARLIER },
        'fishing_waters/snagov': { lastReview: { createdAt: EARLIER } },
      },
    })),
  ],

  likes: [
    {
      it: 'a like is counted in every copy',
      after: [
        follow('users/ana', 'ion'),
        addCatch('c1', 'ana'),
        like('catches/c1', 'ion'),
        like('catches/c1', 'mihai'),
      ],
      finds: {
        ...inEveryPlace({ likeCount: 2 }),
        'users/ion/liked_feeds/c1': { feed: { uuid: 'c1' } },
      },
    },
    {
      it: 'unliking takes one like back, also when asked twice',
      after: [
        addCatch('c1', 'ana'),
        like('catches/c1', 'ion'),
        like('catches/c1', 'mihai'),
        unlike('catches/c1', 'ion'),
        unlike('catches/c1', 'ion'),
      ],
      finds: { 'all_feeds/c1': { likeCount: 1 }, 'users/ion/liked_feeds/c1': null },
      holds: (backend) => expect(told(backend, 'ana')).toEqual(['user_catch_like']),
    },
  ],

  comments: [
    {
      it: 'comments are copied, counted, and the newest shown',
      after: [
        addCatch('c1', 'ana'),
        comment('m2', 'mihai', { createdAt: new Date('2025-06-12T10:00:00Z') }),
        comment('m1', 'ion', { createdAt: new Date('2025-06-12T09:00:00Z') }),
      ],
      finds: {
        'catches/c1/comments/m1': { text: 'm1!' },
        'all_feeds/c1': { commentCount: 2, lastComment: { uuid: 'm2', user: person('mihai') } },
      },
    },
    {
      it: 'a deleted comment gives way to the one before',
      after: [
        addCatch('c1', 'ana'),
        comment('m1', 'ion', { createdAt: new Date('2025-06-12T09:00:00Z') }),
        comment('m2', 'mihai', { createdAt: new Date('2025-06-12T10:00:00Z') }),
        { delete: 'comments/m2' },
      ],
      finds: {
        'catches/c1/comments/m2': null,
        'all_feeds/c1': { commentCount: 1, lastComment: { uuid: 'm1' } },
      },
    },
    {
      it: 'a comment that is written anew at once, about something else, leaves the first',
      after: [
        addCatch('c1', 'ana'),
        addPost('p1', 'ana'),
        comment('m1', 'ion'),
        atOnce(
          { delete: 'comments/m1' },
          comment('m1', 'ion', { feed: { uuid: 'p1', type: 'user_post' } }),
        ),
      ],
      finds: {
        'catches/c1/comments/m1': null,
        'catches/c1': { commentCount: 0, lastComment: null },
        'user_posts/p1/comments/m1': { text: 'm1!' },
        'user_posts/p1': { commentCount: 1 },
      },
    },
    {
      it: 'what is said while its subject is deleted goes, too',
      after: [addCatch('c1', 'ana'), atOnce(comment('m1', 'ion'), { delete: 'catches/c1' })],
      finds: { 'comments/m1': null, 'catches/c1/comments/m1': null },
    },
    {
      it: 'the last comment gone, none is shown',
      after: [addCatch('c1', 'ana'), comment('m1', 'ion'), { delete: 'comments/m1' }],
      finds: { 'catches/c1': { commentCount: 0, lastComment: null } },
    },
  ],

  reviews: [
    {
      it: 'a water has the average of its reviews, and their author points',
      after: [
        review('r1', 'ana', 5, { createdAt: new Date('2025-06-12T09:00:00Z') }),
        review('r2', 'ion', 2, { createdAt: new Date('2025-06-12T10:00:00Z') }),
      ],
      finds: {
        'fishing_waters/snagov': { rating: 3.5, reviewCount: 2, lastReview: { uuid: 'r2' } },
        'fishing_waters/snagov/reviews/r1': { rating: 5 },
        'users/ana': { experience: { pointCount: 10 } },
      },
    },
    {
      it: 'deleted reviews no longer count',
      after: [review('r1', 'ana', 5), { delete: 'reviews/r1' }],
      finds: {
        'fishing_waters/snagov': { rating: 0, reviewCount: 0, lastReview: null },
        'users/ana': { experience: { pointCount: 0 } },
      },
    },
    {
      it: 'the reviews of a spot go with it',
      after: [
        spot('s1', 'ana', WATERS.snagov),
        review('r1', 'ion', 4, OF_SPOT),
        { delete: 'fishing_spots/s1' },
      ],
      finds: { 'reviews/r1': null, 'fishing_spots/s1/reviews/r1': null, 'fishing_spots/s1': null },
    },
    {
      it: 'a spot that is deleted and written anew at once knows its reviews',
      after: [
        spot('s1', 'ana', WATERS.snagov),
        review('r1', 'ion', 4, OF_SPOT),
        atOnce({ delete: 'fishing_spots/s1' }, spot('s1', 'ana', WATERS.snagov)),
      ],
      finds: { 'users/ana/fishing_spots/s1': { rating: 4, reviewCount: 1 } },
    },
    {
      it: 'a review that is written anew at once, about something else, leaves the first',
      after: [
        spot('s1', 'ana', WATERS.snagov),
        review('r1', 'ion', 4),
        atOnce({ delete: 'reviews/r1' }, review('r1', 'ion', 4, OF_SPOT)),
      ],
      finds: {
        'fishing_waters/snagov/reviews/r1': null,
        'fishing_waters/snagov': { rating: 0, reviewCount: 0, lastReview: null },
        'fishing_spots/s1': { rating: 4, reviewCount: 1 },
      },
    },
  ],

  follows: [
    {
      it: 'following twice counts once and brings what was written before',
      after: [addCatch('c1', 'ana'), follow('users/ana', 'ion'), follow('users/ana', 'ion')],
      finds: {
        'users/ana': { followerCount: 1 },
        'users/ion': { followingCount: 1 },
        'users/ion/following/ana': {
          firstName: 'Ana',
          createdAt: new Date('2025-06-10T08:00:00Z'),
        },
        'users/ion/following_feeds/c1': { uuid: 'c1' },
      },
    },
    {
      it: 'unfollowing empties the feed and leaves the others in it',
      after: [
        follow('users/ana', 'ion'),
        follow('users/mihai', 'ion'),
        addCatch('c1', 'ana'),
        addCatch('c2', 'mihai'),
        { delete: 'users/ana/followers/ion' },
      ],
      finds: {
        'users/ana': { followerCount: 0 },
        'users/ion': { followingCount: 1 },
        'users/ion/following/ana': null,
        'users/ion/following_feeds/c1': null,
        'users/ion/following_feeds/c2': { uuid: 'c2' },
      },
      holds: (backend) => expect(told(backend, 'ana')).toEqual([]),
    },
    {
      it: 'who follows again finds nothing that was deleted meanwhile',
      after: [
        addCatch('c1', 'ana'),
        { set: 'users/ion/following_feeds/gone', fields: { user: person('ana') } },
        follow('users/ana', 'ion'),
      ],
      finds: {
        'users/ion/following_feeds/gone': null,
        'users/ion/following_feeds/c1': { uuid: 'c1' },
      },
    },
    {
      it: 'followed waters are listed as they are now',
      after: [follow('fishing_waters/snagov', 'ion'), review('r1', 'ana', 4)],
      finds: {
        'fishing_waters/snagov': { followerCount: 1 },
        'users/ion': { fishingWaterFollowingCount: 1 },
        'users/ion/fishing_water_following/snagov': {
          name: 'Lacul Snagov',
          rating: 4,
          createdAt: new Date('2025-06-10T08:00:00Z'),
        },
      },
    },
    {
      it: 'an unfollowed water is no longer listed',
      after: [
        follow('fishing_waters/snagov', 'ion'),
        { delete: 'fishing_waters/snagov/followers/ion' },
      ],
      finds: {
        'fishing_waters/snagov': { followerCount: 0 },
        'users/ion': { fishingWaterFollowingCount: 0 },
        'users/ion/fishing_water_following/snagov': null,
      },
    },
  ],

  'points of experience': [
    {
      it: 'each work earns its points and an entry in the history',
      after: [addCatch('c1', 'ana'), addPost('p1', 'ana'), spot('s1', 'ana', WATERS.snagov)],
      finds: { 'users/ana': { experience: { pointCount: 25 } } },
      holds: (backend) =>
        expect(listOf(backend, 'users/ana/experiences')).toEqual(
          expect.arrayContaining([
            expect.objectContaining({ type: 'add_catch', feed: { uuid: 'c1', type: 'catch' } }),
            expect.objectContaining({ type: 'add_post', feed: { uuid: 'p1', type: 'user_post' } }),
            expect.objectContaining({ type: 'add_fishing_spot', fishingSpot: { uuid: 's1' } }),
          ]),
        ),
    },
    {
      it: 'who invited somebody is rewarded',
      after: [
        { set: 'users/dan', fields: { ...person('dan'), firstName: 'Dan', referrerId: 'ana' } },
      ],
      finds: { 'users/ana': { experience: { pointCount: 25 } } },
      holds(backend) {
        expect(listOf(backend, 'users/ana/experiences')).toMatchObject([
          { type: 'invite_user', user: { firstName: 'Dan' } },
        ]);
        expect(told(backend, 'ana')).toEqual(['referral_user']);
      },
    },
    {
      it: 'nobody is rewarded in the place of who has left',
      after: [{ set: 'users/dan', fields: { ...person('dan'), referrerId: 'gone' } }],
      finds: {},
      holds: (backend) => expect(listOf(backend, 'users/gone/experiences')).toEqual([]),
    },
  ],

  'best catches': [
    {
      it: 'the catch with the most likes is the best of its week and month',
      after: [
        addCatch('c1', 'ana'),
        addCatch('c2', 'ion'),
        on(LAST_WEEK, addCatch('old', 'ion', { createdAt: LAST_WEEK })),
        on(LAST_WEEK, like('catches/old', 'ana')),
        like('catches/c1', 'ion'),
        like('catches/c2', 'ana'),
        like('catches/c2', 'mihai'),
      ],
      finds: {
        'catches_of_the_week/c1': null,
        'catches_of_the_week/c2': { likeCount: 2 },
        'catches_of_the_week/old': { likeCount: 1 },
        'catches_of_the_month/c2': { likeCount: 2 },
        'catches_of_the_month/old': null,
      },
      // Last week's winner; this week isn't over.
      holds: (backend) =>
        expect(backend.sent.map(({ message }) => message.title)).toContain('Captura săptămânii'),
    },
    {
      it: 'a title that nobody has won in time stays free, and a deleted winner hands on its own',
      after: [
        addCatch('late', 'ana', { createdAt: EARLIER }),
        like('catches/late', 'ion'),
        on(LAST_WEEK, addCatch('old', 'ion', { createdAt: LAST_WEEK })),
        on(LAST_WEEK, like('catches/old', 'ana')),
        addCatch('next', 'mihai', { createdAt: LAST_WEEK }),
        ...['ana', 'ion'].map((liker) => like('catches/next', liker)),
        { delete: 'catches/old' },
      ],
      finds: {
        'catches_of_the_week/late': null,
        'catches_of_the_month/late': null,
        'catches_of_the_week/next': { likeCount: 2 },
      },
    },
    {
      it: 'the next best follows a catch that is deleted or falls back',
      after: [
        addCatch('c1', 'ana'),
        addCatch('c2', 'ion'),
        addCatch('c3', 'mihai'),
        ...['ion', 'mihai'].map((liker) => like('catches/c1', liker)),
        ...['ana', 'mihai', 'ion'].map((liker) => like('catches/c2', liker)),
        like('catches/c3', 'ion'),
        ...['ana', 'mihai'].map((liker) => unlike('catches/c2', liker)),
        { delete: 'catches/c1' },
      ],
      finds: {
        'catches_of_the_week/c1': null,
        'catches_of_the_week/c2': { likeCount: 1 },
        'catches_of_the_week/c3': null,
      },
    },
  ],

  pictures: [
    {
      it: 'pictures that a catch no longer shows are cleared away, all with the catch itself',
      after: [
        ({ files }) => {
          for (const path of ['c1/images/i1/i1', 'c1/images/i2/i2', 'c2/images/i3/i3']) {
            files.write(`catches/${path}`, Buffer.from(path), { contentType: 'image/jpeg' });
          }
          return [];
        },
        addCatch('c1', 'ana', { images: [{ uuid: 'i1' }, { uuid: 'i2' }] }),
        addCatch('c2', 'ana', { images: [{ uuid: 'i3' }] }),
        { update: 'catches/c1', changes: { images: [{ uuid: 'i2' }] } },
        { delete: 'catches/c2' },
      ],
      finds: {},
      holds: ({ files }) => expect(files.list('catches/')).toEqual(['catches/c1/images/i2/i2']),
    },
  ],

  accounts: [
    {
      it: 'a new name shows everywhere, and is found',
      after: [
        follow('users/ana', 'ion'),
        follow('users/ion', 'ana'),
        addCatch('c1', 'ana'),
        addCatch('c2', 'ion'),
        like('catches/c2', 'ana'),
        comment('m1', 'ana'),
        { update: 'users/ana', changes: { lastName: 'Știrbei' } },
      ],
      finds: {
        ...inEveryPlace({
          user: { lastName: 'Știrbei' },
          lastComment: { user: { lastName: 'Știrbei' } },
        }),
        'users/ana': { searchWords: ['ana', 'stirbei'] },
        'users/ion/following/ana': { lastName: 'Știrbei' },
        'users/ion/followers/ana': { lastName: 'Știrbei' },
        'catches/c2/likes/ana': { user: { lastName: 'Știrbei' } },
        'comments/m1': { user: { lastName: 'Știrbei' } },
      },
      holds: (backend) =>
        expect(listOf(backend, 'users/ion/notifications')).toMatchObject([
          { sender: { lastName: 'Știrbei' } },
          { sender: { lastName: 'Știrbei' } },
          { sender: { lastName: 'Știrbei' } },
        ]),
    },
    {
      it: 'the level shows beside the name, and changes with it',
      after: [
        follow('users/ana', 'ion'),
        addCatch('c1', 'ana', { user: { ...person('ana'), firstName: 'Anca' } }),
        like('catches/c1', 'ion'),
        { update: 'users/ana', changes: { 'experience.pointCount': 299 } },
        addCatch('c2', 'ana'),
      ],
      finds: {
        ...inEveryPlace({ user: { ...person('ana'), experience: { pointCount: 309 } } }),
        'users/ion/following/ana': { experience: { pointCount: 309 } },
      },
      holds(backend) {
        expect(listOf(backend, 'users/ion/notifications')).toMatchObject([
          { sender: { experience: { pointCount: 309 } } },
          { sender: { experience: { pointCount: 309 } } },
        ]);
        // For the follow and for each of the two levels.
        const writes = backend.changes.filter(({ path }) => path === 'users/ion/following/ana');
        expect(writes).toHaveLength(3);
      },
    },
    {
      it: 'a deleted account takes its works along and leaves its words without a name',
      after: [
        follow('users/ana', 'ion'),
        follow('users/ion', 'ana'),
        follow('fishing_waters/snagov', 'ana'),
        addCatch('c1', 'ana'),
        addCatch('c2', 'ion'),
        like('catches/c2', 'ana'),
        { set: 'comments/m1', fields: say('m1', 'ana', { feed: { uuid: 'c2', type: 'catch' } }) },
        review('r1', 'ana', 3),
        { delete: 'users/ana' },
      ],
      finds: {
        ...inEveryPlace(null),
        'users/ion': { followerCount: 0, followingCount: 0 },
        'fishing_waters/snagov': {
          followerCount: 0,
          catchCount: 1,
          reviewCount: 1,
          lastReview: { user: null },
        },
        'catches/c2': { likeCount: 0, commentCount: 1, lastComment: { text: 'm1!', user: null } },
      },
      holds: (backend) =>
        expect(
          [...backend.database.tables.documents.keys()].filter((path) => path.includes('ana')),
        ).toEqual([]),
    },
  ],
};

describe.each([1, 2])('when each event arrives %i time(s)', (deliveries) => {
  describe.each(Object.entries(SUBJECTS))('%s', (_subject, cases) => {
    it.each(cases)('$it', ({ after, finds, holds }) => {
      const backend = newWorld(deliveries);
      for (const step of after) {
        backend.write(writesOf(step, backend), TODAY);
      }
      for (const [path, fields] of Object.entries(finds)) {
        const found = backend.records.get(path);
        if (fields) expect({ [path]: found }).toMatchObject({ [path]: fields });
        else expect({ [path]: found }).toEqual({ [path]: null });
      }
      holds?.(backend);
    });
  });
});

it("knows the app's levels", () => {
  expect(LEVELS).toEqual(Level.allLevels.map(({ minimumPoints }) => minimumPoints));
});

it('looks for the places of a name once for each level, however many catches come at once', () => {
  const backend = newWorld();
  const search = jest.spyOn(backend.records, 'listGroup');
  const catches = Array.from({ length: 31 }, (_, index) => addCatch(`c${index}`, 'ana'));
  backend.write(catches, TODAY);
  expect(backend.records.get('users/ana')).toMatchObject({ experience: { pointCount: 310 } });
  expect(search.mock.calls.filter(([name]) => name === 'likes')).toHaveLength(2);
});

it('goes on with the others when one duty fails, and says so', () => {
  const log = jest.spyOn(console, 'error').mockReturnValue();
  const backend = newWorld();
  backend.write([addCatch('c1', 'ana'), addCatch('c2', 'ana')], TODAY);
  jest.spyOn(backend.records, 'listGroup').mockImplementation(() => {
    throw new Error('out of order');
  });
  backend.write([{ delete: 'catches/c1' }], TODAY);
  expect(backend.records.get('all_feeds/c1')).toBeNull();
  expect(backend.records.get('users/ana')).toMatchObject({ experience: { pointCount: 10 } });
  expect(log).toHaveBeenCalledTimes(1);
  log.mockRestore();
});
