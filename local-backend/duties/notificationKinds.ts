import { Notification } from '@/data/models/Notification';
import type { User } from '@/data/models/User';

export type PushSwitch = User.PushNotificationSettings.Type;

interface NotificationKind {
  /** The receiver's setting that lets the push message through. */
  switch: PushSwitch;
  title: string;
  text: (names: { sender: string; water: string }) => string;
}

const { Type } = Notification;

/** What a push message says, by the type of its notification. */
export const NOTIFICATION_KINDS: Record<Notification.Type, NotificationKind> = {
  [Type.userFollow]: {
    switch: 'isFollowEnabled',
    title: 'Urmăritor nou',
    text: ({ sender }) => `${sender} a început să te urmărească.`,
  },
  [Type.userCatchLike]: {
    switch: 'isLikeEnabled',
    title: 'Apreciere nouă',
    text: ({ sender }) => `${sender} a apreciat captura ta.`,
  },
  [Type.userPostLike]: {
    switch: 'isLikeEnabled',
    title: 'Apreciere nouă',
    text: ({ sender }) => `${sender} a apreciat postarea ta.`,
  },
  [Type.userCatchComment]: {
    switch: 'isCommentEnabled',
    title: 'Comentariu nou',
    text: ({ sender }) => `${sender} a comentat la captura ta.`,
  },
  [Type.userPostComment]: {
    switch: 'isCommentEnabled',
    title: 'Comentariu nou',
    text: ({ sender }) => `${sender} a comentat la postarea ta.`,
  },
  [Type.fishingWaterPostComment]: {
    switch: 'isCommentEnabled',
    title: 'Comentariu nou',
    text: ({ sender }) => `${sender} a comentat la postarea ta.`,
  },
  [Type.userCatchAdd]: {
    switch: 'isCatchEnabled',
    title: 'Captură nouă',
    text: ({ sender }) => `${sender} a adăugat o nouă captură.`,
  },
  [Type.userRecordCatchAdd]: {
    switch: 'isCatchEnabled',
    title: 'Captură record',
    text: ({ sender }) => `${sender} a adăugat o nouă captură record.`,
  },
  [Type.userPostAdd]: {
    switch: 'isUserPostEnabled',
    title: 'Postare nouă',
    text: ({ sender }) => `${sender} a adăugat o nouă postare.`,
  },
  [Type.fishingWaterCatchAdd]: {
    switch: 'isCatchInFishingWaterEnabled',
    title: 'Captură nouă',
    text: ({ water }) => `O nouă captură a fost adăugată în ${water}.`,
  },
  [Type.fishingWaterRecordCatchAdd]: {
    switch: 'isCatchInFishingWaterEnabled',
    title: 'Captură record',
    text: ({ water }) => `O nouă captură record a fost adăugată în ${water}.`,
  },
  [Type.fishingWaterPostAdd]: {
    switch: 'isPostInFishingWaterEnabled',
    title: 'Postare nouă',
    text: ({ water }) => `O nouă postare a fost adăugată în ${water}.`,
  },
  [Type.referralUser]: {
    switch: 'isReferralUserEnabled',
    title: 'Ai câștigat puncte',
    text: ({ sender }) => `${sender} s-a înregistrat folosind link-ul tău de afiliat.`,
  },
  [Type.catchOfTheWeek]: {
    switch: 'isCatchOfTheWeekEnabled',
    title: 'Captura săptămânii',
    text: () => 'Felicitări! Captura ta este captura săptămânii trecute.',
  },
  [Type.catchOfTheMonth]: {
    switch: 'isCatchOfTheMonthEnabled',
    title: 'Captura lunii',
    text: () => 'Felicitări! Captura ta este captura lunii trecute.',
  },
};
