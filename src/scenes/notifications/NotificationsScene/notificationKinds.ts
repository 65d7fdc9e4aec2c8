import { Notification } from '@/data/models/Notification';
import { NotificationsLocalization } from './NotificationsLocalization';

const { Type } = Notification;
const texts = NotificationsLocalization.instance;

export interface NotificationKind {
  /** What somebody has done, after their name. */
  userText?: string;
  /** What is new at a fishing water, before its name. */
  fishingWaterText?: string;
  /** What is said without a name. */
  text?: string;
}

/** What the row of each kind says. Where it leads stands in `notificationWays`. */
export const notificationKinds: Record<Notification.Type, NotificationKind> = {
  [Type.userFollow]: { userText: texts.userFollowText },
  [Type.userCatchLike]: { userText: texts.userCatchLikeText },
  [Type.userPostLike]: { userText: texts.userPostLikeText },
  [Type.userCatchComment]: { userText: texts.userCatchCommentText },
  [Type.userPostComment]: { userText: texts.userPostCommentText },
  [Type.userCatchAdd]: { userText: texts.userCatchAddText },
  [Type.userRecordCatchAdd]: { userText: texts.userRecordCatchAddText },
  [Type.userPostAdd]: { userText: texts.userPostAddText },
  [Type.fishingWaterCatchAdd]: { fishingWaterText: texts.fishingWaterCatchAddText },
  [Type.fishingWaterRecordCatchAdd]: { fishingWaterText: texts.fishingWaterRecordCatchAddText },
  [Type.fishingWaterPostAdd]: { fishingWaterText: texts.fishingWaterPostAddText },
  [Type.fishingWaterPostComment]: { userText: texts.userPostCommentText },
  [Type.referralUser]: { userText: texts.referralUserText },
  [Type.catchOfTheWeek]: { text: texts.catchOfTheWeekText },
  [Type.catchOfTheMonth]: { text: texts.catchOfTheMonthText },
};
