/*
 * Turns changes to followers, likes, comments, catches, posts and users into notifications. Each
 * duty matches a path pattern, works out who should hear of the change and hands that to notify,
 * or to withdraw when a follower, like or comment is gone. The path of the changed document serves
 * as the source, so the same path finds the notification again when it has to be taken back. The
 * duties keep no state of their own and depend on the order of the exported list.
 */
import { Notification } from '@/data/models/Notification';
import type { Fields, Write } from '../database/records';
import { idAt } from '../fields';
import { whenChanged } from './Duty';
import { FEED_COLLECTIONS, followersOf } from './feeds';
import { notify, withdraw } from './notify';

const { Type } = Notification;

const tellOfFollower = whenChanged(
  'users/{followed}/followers/{follower}',
  ({ path, followed, follower, now, at }, records) =>
    now
      ? notify(records, [followed], { type: Type.userFollow, source: path, sender: follower, at })
      : withdraw(records, followed, path),
);

const tellOfLike = FEED_COLLECTIONS.map((collection) =>
  whenChanged(`${collection}/{item}/likes/{liker}`, ({ path, item, liker, now, at }, records) => {
    const feed = records.get(`${collection}/${item}`);
    const author = idAt(feed, 'user.uuid');
    // The author is known only from the item itself, so once the item is gone nothing is sent or
    // withdrawn here; forgetDeletedItem clears what was told about it.
    if (!author) return [];
    if (!now) return withdraw(records, author, path);
    // Likes of fishing water posts share the type of user posts, whereas comments have one type
    // for each collection.
    const type = collection === 'catches' ? Type.userCatchLike : Type.userPostLike;
    return notify(records, [author], { type, source: path, sender: liker, feed, at });
  }),
);

const COMMENT_TYPES = {
  catches: Type.userCatchComment,
  user_posts: Type.userPostComment,
  fishing_water_posts: Type.fishingWaterPostComment,
};

const tellOfComment = FEED_COLLECTIONS.map((collection) =>
  whenChanged(`${collection}/{item}/comments/{comment}`, ({ path, item, now, at }, records) => {
    const feed = records.get(`${collection}/${item}`);
    const author = idAt(feed, 'user.uuid');
    if (!author) return [];
    if (!now) return withdraw(records, author, path);
    const sender = idAt(now, 'user.uuid');
    const type = COMMENT_TYPES[collection];
    return notify(records, [author], { type, source: path, sender, feed, at });
  }),
);

const NEWS_OF_PERSON = {
  catch: Type.userCatchAdd,
  record: Type.userRecordCatchAdd,
  post: Type.userPostAdd,
};

const NEWS_OF_WATER = {
  catch: Type.fishingWaterCatchAdd,
  record: Type.fishingWaterRecordCatchAdd,
  post: Type.fishingWaterPostAdd,
};

const tellFollowersOfAuthor = (['catches', 'user_posts'] as const).map((collection) =>
  whenChanged(`${collection}/{item}`, ({ path, now, isNew, at }, records) => {
    // Edits and deletions announce nothing, so a catch that becomes a record later isn't told as
    // one.
    if (!now || !isNew) return [];
    const sender = idAt(now, 'user.uuid');
    const type = NEWS_OF_PERSON[newsIn(now)];
    const receivers = followersOf(records, 'users', sender);
    return notify(records, receivers, { type, source: path, sender, feed: now, at });
  }),
);

/** Who follows the author too has heard of it already. */
const tellFollowersOfWater = FEED_COLLECTIONS.map((collection) =>
  whenChanged(`${collection}/{item}`, ({ path, now, isNew, at }, records) => {
    // Items without a usable water id have no followers of a water to tell.
    const water = idAt(now, 'fishingWater.uuid');
    if (!now || !isNew || !water) return [];
    const sender = idAt(now, 'user.uuid');
    return notify(records, followersOf(records, 'fishing_waters', water), {
      type: NEWS_OF_WATER[newsIn(now)],
      switch: collection === 'fishing_water_posts' ? 'isFishingWaterPostEnabled' : undefined,
      source: path,
      sender,
      feed: now,
      fishingWater: records.get(`fishing_waters/${water}`),
      at,
    });
  }),
);

const tellOfInvitedUser = whenChanged('users/{user}', ({ path, user, now, isNew, at }, records) => {
  const referrer = idAt(now, 'referrerId');
  if (!isNew || !referrer) return [];
  return notify(records, [referrer], { type: Type.referralUser, source: path, sender: user, at });
});

/** Nothing is left to open for what was told about a deleted catch or post. */
const forgetDeletedItem = FEED_COLLECTIONS.map((collection) =>
  whenChanged(`${collection}/{item}`, ({ item, now }, records) =>
    now
      ? []
      : records
          .listGroup('notifications', { where: [['feed.uuid', item]] })
          .map(({ path }): Write => ({ delete: path })),
  ),
);

/**
 * The author's followers must come before the water's. If Ion follows both Ana and the water of
 * her catch c1, the first duty stores his notification for catches/c1, and the second finds it
 * there and skips him.
 */
export const notificationDuties = [
  tellOfFollower,
  ...tellOfLike,
  ...tellOfComment,
  ...tellFollowersOfAuthor,
  ...tellFollowersOfWater,
  tellOfInvitedUser,
  ...forgetDeletedItem,
];

/**
 * Both tables of news types are keyed by these results. Only a strict true makes a record: a catch
 * without the field is a plain catch.
 */
function newsIn(item: Fields) {
  if (item.type !== 'catch') return 'post';
  return item.isPersonalRecord === true ? 'record' : 'catch';
}
