/*
 * Reads a like with its user; parseFeed reads the liked item as catch or post.
 */
import { parseFeed } from './FeedParser';
import { Like } from './Like';
import { parseDate, parseString, recordParser } from './ModelParser';
import { parseUser } from './UserParser';

export const parseLike = recordParser(Like, {
  uuid: parseString,
  createdAt: parseDate,
  updatedAt: parseDate,
  user: parseUser,
  feed: parseFeed,
});
