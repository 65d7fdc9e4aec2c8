/*
 * Reads the fields that catches and posts share into a `Feed`. The map of parsers is exported
 * apart from `parsePost`, and `satisfies` makes the compiler demand an entry for each shared
 * field.
 */
import { parseComment } from './CommentParser';
import { Feed } from './Feed';
import { parseFishingWater } from './FishingWaterParser';
import {
  type FieldParsers,
  parseBoolean,
  parseDate,
  parseImages,
  parseKind,
  parseLocation,
  parseNumberOrZero,
  parseString,
  partParser,
} from './ModelParser';
import { parseUser } from './UserParser';

/** Only catches have them. */
type FishField = 'capturedAt' | 'species' | 'isPersonalRecord' | 'weight' | 'length';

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
  likeCount: parseNumberOrZero,
  commentCount: parseNumberOrZero,
  lastComment: parseComment,
  type: parseKind(Feed.Type),
} satisfies FieldParsers<Omit<Feed, FishField>>;

/**
 * `partParser` is needed because the fish fields have no entry here: they keep what a new `Feed`
 * gives them, even if the document holds some.
 */
export const parsePost = partParser(Feed, postFieldParsers);
