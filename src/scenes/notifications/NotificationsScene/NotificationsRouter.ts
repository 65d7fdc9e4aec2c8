import type { Feed } from '@/data/models/Feed';
import { Notification } from '@/data/models/Notification';
import { SceneRouter } from '@/navigation/SceneRouter';
import { fishingWaterTexts } from './notificationTexts';

const { Type } = Notification;

/** Leads to what notifications are about. What no longer exists opens nothing. */
export class NotificationsRouter extends SceneRouter {
  navigateToSubject(notification: Notification) {
    const { type, feed } = notification;
    switch (type) {
      case Type.userFollow:
      case Type.referralUser:
        return this.navigateToSource(notification);
      case Type.userCatchLike:
      case Type.userPostLike:
      case Type.userCatchAdd:
      case Type.userRecordCatchAdd:
      case Type.userPostAdd:
      case Type.fishingWaterCatchAdd:
      case Type.fishingWaterRecordCatchAdd:
      case Type.fishingWaterPostAdd:
        return this.navigateToFeed(feed);
      case Type.userCatchComment:
      case Type.userPostComment:
      case Type.fishingWaterPostComment:
        return this.navigateToDiscussion(feed);
    }
  }

  /** Whoever, or whichever water, the notification comes from. */
  navigateToSource({ type, sender, fishingWater }: Notification) {
    const isAboutWater = type !== undefined && type in fishingWaterTexts;
    if (isAboutWater && fishingWater?.uuid) this.navigateToFishingWaterDetails(fishingWater.uuid);
    if (!isAboutWater && sender?.uuid) this.navigateToUserProfile(sender.uuid);
  }

  /** Comments lie above their item, so that going back leads to it. */
  private navigateToDiscussion(feed: Feed | undefined) {
    // The second of two quick taps would open both once more.
    if (!feed?.uuid || this.isCovered()) return;
    this.navigateToFeed(feed);
    this.navigateToComments(feed.type, feed.uuid);
  }
}
