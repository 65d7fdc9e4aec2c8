import { localizedTexts } from '@/localization/localizedTexts';

export class NotificationsLocalization {
  static readonly instance = localizedTexts({
    title: 'Notifications.scene.title',
    permissionsBannerTitle: 'Notifications.scene.permissions.banner.title',
    permissionsBannerSubtitle: 'Notifications.scene.permissions.banner.subtitle',
    noMoreItemsText: 'Notifications.scene.no.more.items.text',
    noNotificationsText: 'Notifications.scene.no.notifications.text',
    userFollowText: 'Notifications.scene.notification.user.follow.type.text',
    userCatchLikeText: 'Notifications.scene.notification.user.catch.like.type.text',
    userPostLikeText: 'Notifications.scene.notification.user.post.like.type.text',
    userCatchCommentText: 'Notifications.scene.notification.user.catch.comment.type.text',
    userPostCommentText: 'Notifications.scene.notification.user.post.comment.type.text',
    userCatchAddText: 'Notifications.scene.notification.user.catch.add.type.text',
    userRecordCatchAddText: 'Notifications.scene.notification.user.record.catch.add.type.text',
    userPostAddText: 'Notifications.scene.notification.user.post.add.type.text',
    fishingWaterCatchAddText: 'Notifications.scene.notification.fishing.water.catch.add.type.text',
    fishingWaterRecordCatchAddText:
      'Notifications.scene.notification.fishing.water.record.catch.add.type.text',
    fishingWaterPostAddText: 'Notifications.scene.notification.fishing.water.post.add.type.text',
    referralUserText: 'Notifications.scene.notification.referral.user.type.text',
    catchOfTheWeekText: 'Push.notification.settings.scene.is.catch.of.the.week.enabled.title',
    catchOfTheMonthText: 'Push.notification.settings.scene.is.catch.of.the.month.enabled.title',
  });
}
