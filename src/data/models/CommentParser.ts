import { Comment } from './Comment';
import { parseDate, parseString, recordParser } from './ModelParser';
import { parseUser } from './UserParser';

export const parseComment = recordParser(Comment, {
  uuid: parseString,
  createdAt: parseDate,
  updatedAt: parseDate,
  text: parseString,
  user: parseUser,
});
