import { CatchParser } from './CatchParser';
import { Feed } from './Feed';
import { PostParser } from './PostParser';
import { asMap } from './readers';

const { parseCatch } = new CatchParser();
const { parsePost } = new PostParser();

/** Reads catches and posts alike; any other kind gives no record. */
function readFeed(value: unknown): Feed | undefined {
  switch (asMap(value)?.type) {
    case Feed.Type.catch:
      return parseCatch(value);
    case Feed.Type.userPost:
    case Feed.Type.fishingWaterPost:
      return parsePost(value);
    default:
      return undefined;
  }
}

export class FeedParser {
  readonly parseFeed = readFeed;
}
