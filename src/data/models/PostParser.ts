import { CommentParser } from './CommentParser';
import { Feed } from './Feed';
import { FishingWaterParser } from './FishingWaterParser';
import { ModelParser } from './ModelParser';
import { recordReader } from './readers';
import { UserParser } from './UserParser';

const model = new ModelParser();

/** What catches and posts have in common. */
export const postFieldReaders = {
  uuid: model.parseString,
  createdAt: model.parseDate,
  updatedAt: model.parseDate,
  description: model.parseString,
  fishingWater: new FishingWaterParser().parseFishingWater,
  user: new UserParser().parseUser,
  location: model.parseLocation,
  isLocationVisible: model.parseBoolean,
  images: model.parseImages,
  likeCount: model.parseNumber,
  commentCount: model.parseNumber,
  lastComment: new CommentParser().parseComment,
  type: model.parseKind(Feed.Type),
};

const readPost = recordReader(Feed, postFieldReaders);

export class PostParser {
  readonly parsePost = readPost;
}
