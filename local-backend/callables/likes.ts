/*
 * Lets people like an item and take the like back. Both callables read the ids from the payload,
 * refuse a caller who is blocked or names somebody else, find the item and store the prepared
 * writes in a single commit. Neither awaits anything between looking and committing, so two
 * requests at the same time can't both find the like missing.
 */
import type { Callable } from '../backend';
import { mapAt } from '../fields';
import { pathOfFeed } from '../duties/feeds';
import { addLike, likedItem, removeLike } from '../duties/likes';
import { personOf } from '../duties/people';
import { RequestError } from '../RequestError';
import { checkCaller, requiredId, momentAt, payloadOf } from './payload';

export const callableCreateLike: Callable = async (data, caller, { records }) => {
  const payload = payloadOf(data);
  const uuid = requiredId(payload, 'uuid');
  const liker = requiredId(payload, 'user.uuid');
  const feed = {
    uuid: requiredId(payload, 'feed.uuid'),
    type: mapAt(payload, 'feed')?.type ?? null,
  };
  checkCaller(caller, liker);
  // The person stored in the like comes from the records, not from what the app sent about them.
  const user = personOf(records, liker);
  if (!user) throw new RequestError('PERMISSION_DENIED', 'disabledUser');
  const item = pathOfFeed(feed);
  if (!item) throw new RequestError('INVALID_ARGUMENT', 'noCollectionsField');
  if (!records.get(item)) throw new RequestError('INVALID_ARGUMENT', 'noData');
  // Likes are stored under the liker's id, so a second one is refused even when it brings a new
  // `uuid`.
  if (records.get(`${item}/likes/${liker}`)) {
    throw new RequestError('ALREADY_EXISTS', 'likeAlreadyExists');
  }
  const [createdAt, updatedAt] = [momentAt(payload, 'createdAt'), momentAt(payload, 'updatedAt')];
  const like = { uuid, createdAt, updatedAt, user, feed };
  records.commit(addLike(records, item, liker, like));
};

/** Succeeds too when there is no like any more. */
export const callableDeleteLike: Callable = async (data, caller, { records }) => {
  const payload = payloadOf(data);
  const liker = requiredId(payload, 'user.uuid');
  const feed = requiredId(payload, 'feed.uuid');
  checkCaller(caller, liker);
  const item = likedItem(records, feed, liker);
  if (item) records.commit(removeLike(records, item, liker));
};
