import type { Fields, Records, Write } from '../database/records';
import { numberAt, textAt } from '../fields';
import { FEED_COLLECTIONS } from './feeds';
import { followSubjects } from './summaries';

/** A like: its document under the item, the mark by which the app knows it, and the count. */
export function addLike(records: Records, item: string, liker: string, like: Fields): Write[] {
  const { createdAt = null, feed = null } = like;
  return [
    { set: `${item}/likes/${liker}`, fields: like },
    { set: markOf(item, liker), fields: { createdAt, feed, path: item } },
    countLikes(records, item, 1),
  ];
}

export function removeLike(records: Records, item: string, liker: string): Write[] {
  if (!records.get(`${item}/likes/${liker}`)) return [];
  return [
    { delete: `${item}/likes/${liker}` },
    { delete: markOf(item, liker) },
    countLikes(records, item, -1),
  ];
}

/** Where the item stands that somebody likes. */
export function likedItem(records: Records, item: string, liker: string): string | null {
  return textAt(records.get(`users/${liker}/liked_feeds/${item}`), 'path');
}

export const likeDuties = followSubjects(FEED_COLLECTIONS, {
  list: 'likes',
  twinOf: markOf,
  sumUp: (likes) => ({ likeCount: likes.length }),
});

function markOf(item: string, liker: string): string {
  return `users/${liker}/liked_feeds/${item.split('/')[1]}`;
}

function countLikes(records: Records, item: string, difference: number): Write {
  const likeCount = numberAt(records.get(item), 'likeCount') + difference;
  return { update: item, changes: { likeCount } };
}
