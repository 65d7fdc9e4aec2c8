import type { Fields } from '../database/records';
import { mapAt, pick } from '../fields';
import { FEED_COLLECTIONS, pathOfFeed } from './feeds';
import { listUnderSubject, followSubjects, newest, type Reactions } from './summaries';

const comments: Reactions = {
  list: 'comments',
  twinOf: (_item, comment) => `comments/${comment}`,
  sumUp: (all) => ({ commentCount: all.length, lastComment: lastOf(all) }),
};

export const commentDuties = [
  listUnderSubject(comments, pathOfCommented),
  ...followSubjects(FEED_COLLECTIONS, comments),
];

/** Where the catch or post stands that a comment is about. */
export function pathOfCommented(comment: Fields | null): string | null {
  return pathOfFeed(mapAt(comment, 'feed'));
}

function lastOf(comments: Fields[]): Fields | null {
  const last = newest(comments);
  return last && pick(last, ['uuid', 'createdAt', 'updatedAt', 'text', 'user']);
}
