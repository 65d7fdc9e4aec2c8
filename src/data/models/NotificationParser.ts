import { FeedParser } from './FeedParser';
import { FishingWaterParser } from './FishingWaterParser';
import { ModelParser } from './ModelParser';
import { Notification } from './Notification';
import { recordReader } from './readers';
import { UserParser } from './UserParser';

const model = new ModelParser();
const { parseUser } = new UserParser();

const readNotification = recordReader(Notification, {
  uuid: model.parseString,
  createdAt: model.parseDate,
  updatedAt: model.parseDate,
  feed: new FeedParser().parseFeed,
  fishingWater: new FishingWaterParser().parseFishingWater,
  sender: parseUser,
  receiver: parseUser,
  type: model.parseKind(Notification.Type),
});

export class NotificationParser {
  readonly parseNotification = readNotification;
}
