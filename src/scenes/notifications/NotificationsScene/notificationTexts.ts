import { Notification } from '@/data/models/Notification';
import { NotificationsLocalization } from './NotificationsLocalization';

const { Type } = Notification;
const texts = NotificationsLocalization.instance;

type Texts = Partial<Record<Notification.Type, string>>;

/** What somebody has done, after their name. */
export const userTexts: Texts = {
  [Type.userFollow]: texts.userFollowText,
  [Type.userCatchLike]: texts.userCatchLikeText,
  [Type.userPostLike]: texts.userPostLikeText,
  [Type.userCatchComment]: texts.userCatchCommentText,
  [Type.userPostComment]: texts.userPostCommentText,
  [Type.userCatchAdd]: texts.userCatchAddText,
  [Type.userRecordCatchAdd]: texts.userRecordCatchAddText,
  [Type.userPostAdd]: texts.userPostAddText,
  [Type.referralUser]: texts.referralUserText,
};

/** What is new at a fishing water, before its name. */
export const fishingWaterTexts: Texts = {
  [Type.fishingWaterCatchAdd]: texts.fishingWaterCatchAddText,
  [Type.fishingWaterRecordCatchAdd]: texts.fishingWaterRecordCatchAddText,
  [Type.fishingWaterPostAdd]: texts.fishingWaterPostAddText,
};
