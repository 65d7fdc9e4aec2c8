import { Feed } from '@/data/models/Feed';
import { Notification } from '@/data/models/Notification';

const { Type } = Notification;

/** To the person it comes from, or to a catch or post, perhaps with its comments. */
export type NotificationWay =
  { leadsTo: 'sender' } | { leadsTo: 'feed' | 'discussion'; feedType: Feed.Type };

const sender = { leadsTo: 'sender' } as const;
const fishCaught = { leadsTo: 'feed', feedType: Feed.Type.catch } as const;
// Some of them are about a water's own post, which the page finds.
const post = { leadsTo: 'feed', feedType: Feed.Type.userPost } as const;

/** Where a tap on a notification leads, on its row and on its push message alike. */
export const notificationWays: Record<Notification.Type, NotificationWay> = {
  [Type.userFollow]: sender,
  [Type.userCatchLike]: fishCaught,
  [Type.userPostLike]: post,
  [Type.userCatchComment]: { leadsTo: 'discussion', feedType: Feed.Type.catch },
  [Type.userPostComment]: { leadsTo: 'discussion', feedType: Feed.Type.userPost },
  [Type.userCatchAdd]: fishCaught,
  [Type.userRecordCatchAdd]: fishCaught,
  [Type.userPostAdd]: post,
  [Type.fishingWaterCatchAdd]: fishCaught,
  [Type.fishingWaterRecordCatchAdd]: fishCaught,
  [Type.fishingWaterPostAdd]: post,
  [Type.fishingWaterPostComment]: { leadsTo: 'discussion', feedType: Feed.Type.fishingWaterPost },
  [Type.referralUser]: sender,
  [Type.catchOfTheWeek]: fishCaught,
  [Type.catchOfTheMonth]: fishCaught,
};
