/*
 * Turns a document into a `Notification`; a text outside `Notification.Type` leaves only `type`
 * undefined, and a value that is not a map gives no notification.
 */
import { parseFeed } from './FeedParser';
import { parseFishingWater } from './FishingWaterParser';
import { parseDate, parseKind, parseString, recordParser } from './ModelParser';
import { Notification } from './Notification';
import { parseUser } from './UserParser';

export const parseNotification = recordParser(Notification, {
  uuid: parseString,
  createdAt: parseDate,
  updatedAt: parseDate,
  feed: parseFeed,
  fishingWater: parseFishingWater,
  sender: parseUser,
  receiver: parseUser,
  type: parseKind(Notification.Type),
});
