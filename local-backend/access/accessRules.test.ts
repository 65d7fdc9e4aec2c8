import type { Caller } from '../backend';
import { wireForm } from '../database/documentForms';
import { Documents } from '../database/Documents';
import type { Fields, Write } from '../database/records';
import {
  addCatch,
  addPost,
  follow,
  newWorld,
  person,
  say,
  TODAY,
  WATERS,
} from '../duties/testWorld';
import { GuardedDocuments } from '../protocols/firestore/GuardedDocuments';
import { accessRules } from './accessRules';

const callerNamed = (uid: string | null): Caller => ({
  uid,
  isDisabled: uid === 'blocked',
});

const backend = newWorld();
const { records } = backend;
const feed = { uuid: 'c1', type: 'catch' };
const LONG = 'o'.repeat(1025);
const INVENTED = { fishingWater: { uuid: 'invented', name: LONG } };
const ofWater = { fishingWater: { uuid: 'snagov', isPrivate: false } };
backend.write(
  [
    addCatch('c1', 'ana'),
    addPost('p1', 'ana'),
    // From before the rules were what they are.
    addCatch('odd', 'ana', { ...INVENTED, type: 'user_post' }),
    addCatch('long', 'ana', INVENTED),
    { update: 'users/mihai', changes: { firstName: LONG } },
    { set: 'comments/old', fields: say('old', 'ion', { feed }) },
    { set: 'reviews/old', fields: say('old', 'ion', { ...ofWater, rating: 4 }) },
    { set: 'reports/old', fields: say('old', 'ion', {}) },
  ],
  TODAY,
);
const left = say('left', 'ion', { feed: { uuid: 'gone', type: 'catch' } });
records.commit([{ set: 'comments/left', fields: left }]);

it.each([
  ['ana', 'users/ion', true],
  ['ana', 'users/ion/followers/ana', true],
  ['ana', 'users/ion/blocked_users/ana', false],
  ['ana', 'users/ana/blocked_users/ion', true],
  ['ana', 'users/ion/notifications/n1', false],
  ['ion', 'users/ion/notifications/n1', true],
  ['ana', 'users/ion/experiences/e1', false],
  ['ana', 'all_feeds/c1', true],
  ['ana', 'reports/r1', false],
  ['blocked', 'all_feeds/c1', false],
  [null, 'all_feeds/c1', false],
])('%s reads %s: %s', (uid, path, isAllowed) => {
  const caller = callerNamed(uid);
  expect(accessRules.mayRead(caller, path, null, records)).toBe(isAllowed);
  const collection = path.slice(0, path.lastIndexOf('/'));
  expect(accessRules.mayQuery(caller, collection, records)).toBe(isAllowed);
});

const set = (path: string, fields: Fields): Write => ({ set: path, fields });
const change = (path: string, changes: Fields): Write => ({
  set: path,
  fields: { ...records.get(path), ...changes },
});
const ENDLESS = 'o'.repeat(50_000);
const OF_BALTA = { fishingWater: WATERS.balta };
const spot = (name: string) => set('fishing_spots/s1', say('s1', 'ana', { name }));
const review = (others: Fields) => set('reviews/r1', say('r1', 'ion', { ...ofWater, ...others }));

it.each<[string, string | null, Write, boolean]>([
  ['a catch of her own', 'ana', addCatch('c2', 'ana'), true],
  ["a catch in Ion's name", 'ana', addCatch('c2', 'ion'), false],
  ['a catch with likes from the start', 'ana', addCatch('c2', 'ana', { likeCount: 9 }), false],
  ['a catch with no number of likes', 'ana', addCatch('c2', 'ana', { likeCount: NaN }), false],
  ['a catch with minus no likes', 'ana', addCatch('c2', 'ana', { likeCount: -0 }), false],
  ['a catch that calls itself a post', 'ana', addCatch('c2', 'ana', { type: 'user_post' }), false],
  ['the end of such a catch', 'ana', { delete: 'catches/odd' }, true],
  ['a catch at a water with an endless name', 'ana', addCatch('c2', 'ana', INVENTED), false],
  ['an edit of such a catch', 'ana', change('catches/long', { description: 'Crap' }), true],
  ['a spot with a long name', 'ana', spot(LONG.slice(1)), true],
  ['a spot with an endless name', 'ana', spot(LONG), false],
  ['an edit of her catch', 'ana', change('catches/c1', { description: 'Crap' }), true],
  ['more likes for her catch', 'ana', change('catches/c1', { likeCount: 9 }), false],
  ["an edit of Ana's catch", 'ion', change('catches/c1', { description: 'Crap' }), false],
  ["Ana's catch, taken over", 'ion', change('catches/c1', { user: person('ion') }), false],
  ['the end of her post', 'ana', { delete: 'user_posts/p1' }, true],
  ["the end of Ana's post", 'ion', { delete: 'user_posts/p1' }, false],
  ['the end of nothing', 'ion', { delete: 'user_posts/none' }, true],
  ['a comment', 'ion', set('comments/m1', say('m1', 'ion', { feed })), true],
  ["a comment in Ana's name", 'ion', set('comments/m1', say('m1', 'ana', { feed })), false],
  [
    'an endless comment',
    'ion',
    set('comments/m1', say('m1', 'ion', { feed, text: ENDLESS })),
    false,
  ],
  ['an endless description', 'ion', change('users/ion', { description: ENDLESS }), false],
  ['a long name', 'ion', change('users/ion', { firstName: 'o'.repeat(100) }), true],
  ['an endless name', 'ion', change('users/ion', { lastName: 'o'.repeat(101) }), false],
  ['a description beside such a name', 'mihai', change('users/mihai', { description: 'Da' }), true],
  ['his comment again', 'ion', change('comments/old', { text: 'Bravo!' }), true],
  [
    'his comment, moved to a post',
    'ion',
    change('comments/old', { feed: { uuid: 'p1', type: 'user_post' } }),
    false,
  ],
  [
    'a comment on a catch that is gone',
    'ion',
    set('comments/m1', say('m1', 'ion', { feed: { uuid: 'gone', type: 'catch' } })),
    false,
  ],
  ['the end of his comment on such a catch', 'ion', { delete: 'comments/left' }, true],
  ['a review', 'ion', review({ rating: 5 }), true],
  [
    'a review of a spot that is gone',
    'ion',
    review({ rating: 5, fishingWater: null, fishingSpot: { uuid: 'gone' } }),
    false,
  ],
  ['a review without stars', 'ion', review({ rating: 0 }), false],
  ['a review with too many stars', 'ion', review({ rating: 6 }), false],
  ['his review, moved to another water', 'ion', change('reviews/old', OF_BALTA), false],
  ['a report', 'ion', set('reports/r1', say('r1', 'ion', {})), true],
  ['his report again, after a lost answer', 'ion', change('reports/old', { text: 'Da' }), true],
  ["Ion's report", 'ana', change('reports/old', { text: 'Nu' }), false],
  ['the end of his report', 'ion', { delete: 'reports/old' }, false],
  ["a post under the id of Ana's catch", 'ion', addPost('c1', 'ion'), false],
  [
    'a post of a water that is not his',
    'ion',
    set('fishing_water_posts/w1', say('w1', 'ion', { fishingWater: WATERS.snagov })),
    false,
  ],
  ['a follow', 'ion', follow('users/ana', 'ion'), true],
  ["a follow in Mihai's name", 'ion', follow('users/ana', 'mihai'), false],
  ['a follow of himself', 'ion', follow('users/ion', 'ion'), false],
  ['a block', 'ion', set('users/ion/blocked_users/ana', person('ana')), true],
  ["a block in Ana's list", 'ion', set('users/ana/blocked_users/mihai', person('mihai')), false],
  // The answer must not tell whether Ion has blocked her.
  ['the end of a block by Ion', 'ana', { delete: 'users/ion/blocked_users/ana' }, false],
  ['his new name', 'ion', change('users/ion', { firstName: 'Ionel', updatedAt: TODAY }), true],
  ['points for himself', 'ion', change('users/ion', { experience: { pointCount: 99 } }), false],
  ["Ana's new name", 'ion', change('users/ana', { firstName: 'Anca' }), false],
  ['an account without the callable', 'dan', set('users/dan', person('dan')), false],
  ['a copy of a feed', 'ana', set('all_feeds/c2', say('c2', 'ana', {})), false],
  ['a catch without a user document', 'dan', addCatch('c2', 'dan'), false],
  ['a catch while blocked', 'blocked', addCatch('c2', 'blocked'), false],
  ['a catch without an account', null, addCatch('c2', 'ana'), false],
])('%s, written by %s', (_what, uid, write, isAllowed) => {
  const path = 'set' in write ? write.set : 'delete' in write ? write.delete : '';
  const after = 'set' in write ? write.fields : null;
  const before = records.get(path);
  const together = new Set([path]);
  expect(accessRules.mayWrite(callerNamed(uid), path, before, after, records, together)).toBe(
    isAllowed,
  );
});

it('refuses a catch and a post with the same id in one commit', () => {
  const documents = new Documents(backend.database, () => []);
  const guarded = new GuardedDocuments(documents, records, accessRules);
  const writes = Object.entries({ catches: 'catch', user_posts: 'user_post' }).map(
    ([collection, type]) => ({
      update: { name: `${collection}/twin`, fields: wireForm(say('twin', 'ana', { type })) },
      updateTransforms: [],
    }),
  );
  expect(() => guarded.commit(writes, callerNamed('ana'))).toThrow('may not write');
  expect(() => guarded.commit(writes.slice(1), callerNamed('ana'))).not.toThrow();
});

it.each([
  ['a picture for a new catch', 'ana', 'catches/new/images/i1/i1', 'image/jpeg', true],
  ['a picture for her catch', 'ana', 'catches/c1/images/i1/i1', 'image/webp', true],
  ["a picture for Ana's catch", 'ion', 'catches/c1/images/i1/i1', 'image/jpeg', false],
  ["a picture for Ana's post", 'ion', 'posts/p1/images/i1/i1', 'image/jpeg', false],
  ['her portrait', 'ana', 'users/ana/images/i1/i1', 'image/png', true],
  ["Ana's portrait", 'ion', 'users/ana/images/i1/i1', 'image/png', false],
  ['a picture without a user document', 'dan', 'catches/new/images/i1/i1', 'image/jpeg', false],
  ['a film', 'ana', 'catches/c1/images/i1/i1', 'video/mp4', false],
  [
    'a picture in a format that not every phone shows',
    'ana',
    'catches/c1/images/i1/i1',
    'image/heic',
    false,
  ],
  ['a picture of a water', 'ana', 'fishing_waters/snagov/images/i1/i1', 'image/jpeg', false],
  ['a resized copy', 'ana', 'catches/c1/images/i1/i1_200x200', 'image/jpeg', false],
])('%s, uploaded by %s', (_what, uid, path, type, isAllowed) => {
  expect(accessRules.mayUpload(callerNamed(uid), path, type, records)).toBe(isAllowed);
});
