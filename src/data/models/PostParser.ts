import { parseComment } from './CommentParser';
import { Feed } from './Feed';
import { parseFishingWater } from './FishingWaterParser';
import {
  parseBoolean,
  parseDate,
  parseImages,
  parseKind,
  parseLocation,
  parseNumber,
  parseString,
  recordParser,
} from './ModelParser';
import { parseUser } from './UserParser';

/** What catches and posts have in common. */
export const postFieldParsers = {
  uuid: parseString,
  createdAt: parseDate,
  updatedAt: parseDate,
  description: parseString,
  fishingWater: parseFishingWater,
  user: parseUser,
  location: parseLocation,
  isLocationVisible: parseBoolean,
  images: parseImages,
  likeCount: parseNumber,
  commentCount: parseNumber,
  lastComment: parseComment,
  type: parseKind(Feed.Type),
};

export const parsePost = recordParser(Feed, postFieldParsers);
