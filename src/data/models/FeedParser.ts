import { parseCatch } from './CatchParser';
import { Feed } from './Feed';
import { asMap } from './ModelParser';
import { parsePost } from './PostParser';

/** Reads catches and posts alike; any other kind gives no record. */
export function parseFeed(value: unknown): Feed | undefined {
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
