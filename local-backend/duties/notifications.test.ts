import type { Write } from '../database/records';
import { addLike } from './likes';
import { addCatch, addPost, follow, newWorld, person, say, TODAY, WATERS } from './testWorld';

const likeOf = (item: string, type: string) => {
  const [collection = '', uuid = ''] = item.split('/');
  const like = { uuid: 'l1', createdAt: TODAY, user: person('ion'), feed: { uuid, type } };
  return ({ records }: ReturnType<typeof newWorld>) =>
    addLike(records, `${collection}/${uuid}`, 'ion', like);
};
const commentOn = (uuid: string, type: string): Write => ({
  set: 'comments/m1',
  fields: say('m1', 'ion', { feed: { uuid, type } }),
});
const waterPost: Write = {
  set: 'fishing_water_posts/w1',
  fields: { ...addPostFields(), uuid: 'w1', type: 'fishing_water_post' },
};
function addPostFields() {
  const write = addPost('w1', 'ion');
  return 'fields' in write ? write.fields : {};
}

const record = { isPersonalRecord: true };
const nowhere = { fishingWater: null };

// What Ana hears of, the switch that stops the push message, and what a tap on it opens.
it.each([
  ['a follower', [], follow('users/ana', 'ion'), 'user_follow', 'isFollowEnabled', 'ion'],
  [
    'a like of a catch',
    [addCatch('c1', 'ana')],
    likeOf('catches/c1', 'catch'),
    'user_catch_like',
    'isLikeEnabled',
    'c1',
  ],
  [
    'a like of a post',
    [addPost('p1', 'ana')],
    likeOf('user_posts/p1', 'user_post'),
    'user_post_like',
    'isLikeEnabled',
    'p1',
  ],
  [
    'a comment on a catch',
    [addCatch('c1', 'ana')],
    commentOn('c1', 'catch'),
    'user_catch_comment',
    'isCommentEnabled',
    'c1',
  ],
  [
    'a comment on a post',
    [addPost('p1', 'ana')],
    commentOn('p1', 'user_post'),
    'user_post_comment',
    'isCommentEnabled',
    'p1',
  ],
  [
    "a friend's catch",
    [follow('users/ion', 'ana')],
    addCatch('c1', 'ion', nowhere),
    'user_catch_add',
    'isCatchEnabled',
    'c1',
  ],
  [
    "a friend's record",
    [follow('users/ion', 'ana')],
    addCatch('c1', 'ion', record),
    'user_record_catch_add',
    'isCatchEnabled',
    'c1',
  ],
  [
    "a friend's post",
    [follow('users/ion', 'ana')],
    addPost('p1', 'ion'),
    'user_post_add',
    'isUserPostEnabled',
    'p1',
  ],
  [
    'a catch at a followed water',
    [follow('fishing_waters/snagov', 'ana')],
    addCatch('c1', 'ion'),
    'fishing_water_catch_add',
    'isCatchInFishingWaterEnabled',
    'c1',
  ],
  [
    'a record at a followed water',
    [follow('fishing_waters/snagov', 'ana')],
    addCatch('c1', 'ion', record),
    'fishing_water_record_catch_add',
    'isCatchInFishingWaterEnabled',
    'c1',
  ],
  [
    'a post about a followed water',
    [follow('fishing_waters/snagov', 'ana')],
    addPost('p1', 'ion'),
    'fishing_water_post_add',
    'isPostInFishingWaterEnabled',
    'p1',
  ],
  [
    'a post of a followed water',
    [follow('fishing_waters/snagov', 'ana')],
    waterPost,
    'fishing_water_post_add',
    'isFishingWaterPostEnabled',
    'w1',
  ],
  [
    'somebody she invited',
    [],
    { set: 'users/dan', fields: { ...person('dan'), referrerId: 'ana' } },
    'referral_user',
    'isReferralUserEnabled',
    'dan',
  ],
] as const)('Ana hears of %s', (_what, before, happens, type, pushSwitch, opens) => {
  for (const isWanted of [true, false]) {
    const backend = newWorld();
    const setting = `pushNotificationSettings.${pushSwitch}`;
    backend.write([{ update: 'users/ana', changes: { [setting]: isWanted } }], TODAY);
    for (const write of before) backend.write([write], TODAY);
    const sent = backend.sent.length;
    backend.write(typeof happens === 'function' ? happens(backend) : [happens], TODAY);

    const [newest] = backend.records.list('users/ana/notifications', {
      where: [['type', type]],
    });
    expect(newest?.fields).toMatchObject({ type, createdAt: TODAY, receiver: { uuid: 'ana' } });
    const messages = backend.sent.slice(sent).filter(({ token }) => token === 'ana-phone');
    const data = { type, id: opens, notificationId: newest?.id };
    expect(messages).toMatchObject(isWanted ? [{ message: { data } }] : []);
  }
});

it('says who did what, in the language of the app', () => {
  const backend = newWorld();
  backend.write([follow('users/ana', 'ion')], TODAY);
  backend.write([addCatch('c1', 'ana', { images: [{ uuid: 'i1' }] })], TODAY);
  expect(backend.sent.map(({ message }) => message)).toMatchObject([
    { body: 'Ion Popa a început să te urmărească.' },
    {
      body: 'Ana Pop a adăugat o nouă captură.',
      data: {
        imageUrl: expect.stringContaining('catches/c1/images/i1/i1_'),
        imageType: 'image/jpeg',
      },
    },
  ]);
});

it('tells a friend who also follows the water once, the author never, and nobody of a blocked person', () => {
  const backend = newWorld();
  backend.write(
    [
      follow('users/ana', 'ion'),
      ...['ana', 'ion', 'mihai'].map((uid) => follow('fishing_waters/snagov', uid)),
      { set: 'users/mihai/blocked_users/ana', fields: person('ana') },
    ],
    TODAY,
  );
  backend.write([addCatch('c1', 'ana', { fishingWater: WATERS.snagov })], TODAY);
  const types = (uid: string) =>
    backend.records.list(`users/${uid}/notifications`).map(({ fields }) => fields.type);
  expect([types('ion'), types('ana'), types('mihai')]).toEqual([
    ['user_catch_add'],
    ['user_follow'],
    [],
  ]);
});
