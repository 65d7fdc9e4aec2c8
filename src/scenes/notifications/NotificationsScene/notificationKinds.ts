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
  /** Where the row leads: to whom it comes from, to the catch or post, or to its comments. */
  leadsTo: 'source' | 'feed' | 'discussion';
}

/** What each kind says and where it leads. */
export const notificationKinds: Record<Notification.Type, NotificationKind> = {
  [Type.userFollow]: { userText: texts.userFollowText, leadsTo: 'source' },
  [Type.userCatchLike]: { userText: texts.userCatchLikeText, leadsTo: 'feed' },
  [Type.userPostLike]: { userText: texts.userPostLikeText, leadsTo: 'feed' },
  [Type.userCatchComment]: { userText: texts.userCatchCommentText, leadsTo: 'discussion' },
  [Type.userPostComment]: { userText: texts.userPostCommentText, leadsTo: 'discussion' },
  [Type.userCatchAdd]: { userText: texts.userCatchAddText, leadsTo: 'feed' },
  [Type.userRecordCatchAdd]: { userText: texts.userRecordCatchAddText, leadsTo: 'feed' },
  [Type.userPostAdd]: { userText: texts.userPostAddText, leadsTo: 'feed' },
  [Type.fishingWaterCatchAdd]: {
    fishingWaterText: texts.fishingWaterCatchAddText,
    leadsTo: 'feed',
  },
  [Type.fishingWaterRecordCatchAdd]: {
    fishingWaterText: texts.fishingWaterRecordCatchAddText,
    leadsTo: 'feed',
  },
  [Type.fishingWaterPostAdd]: { fishingWaterText: texts.fishingWaterPostAddText, leadsTo: 'feed' },
  [Type.fishingWaterPostComment]: { userText: texts.userPostCommentText, leadsTo: 'discussion' },
  [Type.referralUser]: { userText: texts.referralUserText, leadsTo: 'source' },
  [Type.catchOfTheWeek]: { text: texts.catchOfTheWeekText, leadsTo: 'feed' },
  [Type.catchOfTheMonth]: { text: texts.catchOfTheMonthText, leadsTo: 'feed' },
};
