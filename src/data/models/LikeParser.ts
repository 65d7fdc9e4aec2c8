import { FeedParser } from './FeedParser';
import { Like } from './Like';
import { ModelParser } from './ModelParser';
import { recordReader } from './readers';
import { UserParser } from './UserParser';

const model = new ModelParser();

const readLike = recordReader(Like, {
  uuid: model.parseString,
  createdAt: model.parseDate,
  updatedAt: model.parseDate,
  user: new UserParser().parseUser,
  feed: new FeedParser().parseFeed,
});

export class LikeParser {
  readonly parseLike = readLike;
}
