/*
 * Reads a comment and its author; the commented item has no entry here.
 */
import { Comment } from './Comment';
import { parseDate, parseString, partParser } from './ModelParser';
import { parseUser } from './UserParser';

export const parseComment = partParser(Comment, {
  uuid: parseString,
  createdAt: parseDate,
  updatedAt: parseDate,
  text: parseString,
  user: parseUser,
});
