import type { Fields } from '../database/records';
import { mapAt, pick } from '../fields';
import { whenChanged } from './Duty';
import { FEED_COLLECTIONS, pathOfFeed } from './feeds';
import { forgetEntries, keepWithSummary, newest } from './summaries';

const listComment = whenChanged('comments/{comment}', ({ comment, before, now }, records) => {
  const item = pathOfCommented(now ?? before);
  if (!item) return [];
  return keepWithSummary(records, item, 'comments', comment, now, (comments) => ({
    commentCount: comments.length,
    lastComment: lastOf(comments),
  }));
});

const forgetCommentsOfDeletedItem = FEED_COLLECTIONS.map((collection) =>
  whenChanged(`${collection}/{item}`, ({ path, now }, records) =>
    now ? [] : forgetEntries(records, path, 'comments'),
  ),
);

export const commentDuties = [listComment, ...forgetCommentsOfDeletedItem];

/** Where the catch or post stands that a comment is about. */
export function pathOfCommented(comment: Fields | null): string | null {
  return pathOfFeed(mapAt(comment, 'feed'));
}

function lastOf(comments: Fields[]): Fields | null {
  const last = newest(comments);
  return last && pick(last, ['uuid', 'createdAt', 'updatedAt', 'text', 'user']);
}
