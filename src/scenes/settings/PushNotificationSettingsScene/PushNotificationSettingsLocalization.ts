import type { User } from '@/data/models/User';
import { localizedTexts } from '@/localization/localizedTexts';

type Row = { title: string; subtitle: string };

export class PushNotificationSettingsLocalization {
  static readonly instance = localizedTexts({ title: 'Push.notification.settings.scene.title' });

  /** What each message is called, and when it comes. */
  static readonly rows: Record<User.PushNotificationSettings.Type, Row> = {
    isLikeEnabled: localizedTexts({
      title: 'Push.notification.settings.scene.like.title',
      subtitle: 'Push.notification.settings.scene.like.message.text',
    }),
    isCommentEnabled: localizedTexts({
      title: 'Push.notification.settings.scene.comments.title',
      subtitle: 'Push.notification.settings.scene.comments.message.text',
    }),
    isFollowEnabled: localizedTexts({
      title: 'Push.notification.settings.scene.follow.title',
      subtitle: 'Push.notification.settings.scene.follow.message.text',
    }),
    isCatchEnabled: localizedTexts({
      title: 'Push.notification.settings.scene.is.catch.enabled.title',
      subtitle: 'Push.notification.settings.scene.is.catch.enabled.message.text',
    }),
    isUserPostEnabled: localizedTexts({
      title: 'Push.notification.settings.scene.user.posts.title',
      subtitle: 'Push.notification.settings.scene.user.posts.message.text',
    }),
    isCatchInFishingWaterEnabled: localizedTexts({
      title: 'Push.notification.settings.scene.is.catch.in.fishing.water.enabled.title',
      subtitle: 'Push.notification.settings.scene.is.catch.in.fishing.water.enabled.message.text',
    }),
    isPostInFishingWaterEnabled: localizedTexts({
      title: 'Push.notification.settings.scene.posts.in.fishing.water.title',
      subtitle: 'Push.notification.settings.scene.posts.in.fishing.water.text',
    }),
    isFishingWaterPostEnabled: localizedTexts({
      title: 'Push.notification.settings.scene.fishing.water.posts.title',
      subtitle: 'Push.notification.settings.scene.fishing.water.posts.text',
    }),
    isReferralUserEnabled: localizedTexts({
      title: 'Push.notification.settings.scene.is.referral.user.enabled.title',
      subtitle: 'Push.notification.settings.scene.is.referral.user.enabled.text',
    }),
    isCatchOfTheWeekEnabled: localizedTexts({
      title: 'Push.notification.settings.scene.is.catch.of.the.week.enabled.title',
      subtitle: 'Push.notification.settings.scene.is.catch.of.the.week.enabled.text',
    }),
    isCatchOfTheMonthEnabled: localizedTexts({
      title: 'Push.notification.settings.scene.is.catch.of.the.month.enabled.title',
      subtitle: 'Push.notification.settings.scene.is.catch.of.the.month.enabled.text',
    }),
    isNewFeedEnabled: localizedTexts({
      title: 'Push.notification.settings.scene.is.new.feed.enabled.title',
      subtitle: 'Push.notification.settings.scene.is.new.feed.enabled.message',
    }),
  };
}
