import { Comment } from './Comment';
import { ModelParser } from './ModelParser';
import { recordReader } from './readers';
import { UserParser } from './UserParser';

const model = new ModelParser();

const readComment = recordReader(Comment, {
  uuid: model.parseString,
  createdAt: model.parseDate,
  updatedAt: model.parseDate,
  text: model.parseString,
  user: new UserParser().parseUser,
});

export class CommentParser {
  readonly parseComment = readComment;
}
