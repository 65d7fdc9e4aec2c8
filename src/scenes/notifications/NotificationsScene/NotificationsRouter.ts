import type { Notification } from '@/data/models/Notification';
import { type NotificationWay, notificationWays } from '@/navigation/notificationWays';
import { SceneRouter } from '@/navigation/SceneRouter';
import { notificationKinds } from './notificationKinds';

/** Leads to what notifications are about. What no longer exists opens nothing. */
export class NotificationsRouter extends SceneRouter {
  navigateToSubject(notification: Notification) {
    const { type, feed } = notification;
    const follow: Record<NotificationWay['leadsTo'], () => void> = {
      sender: () => this.navigateToSource(notification),
      feed: () => this.navigateToFeed(feed),
      discussion: () => {
        // The second of two quick taps would open both once more.
        if (!this.isCovered()) this.navigateToDiscussion(feed);
      },
    };
    if (type) follow[notificationWays[type].leadsTo]();
  }

  /** Whoever, or whichever water, the notification comes from. */
  navigateToSource({ type, sender, fishingWater }: Notification) {
    const isAboutWater = type && notificationKinds[type].fishingWaterText !== undefined;
    if (isAboutWater && fishingWater?.uuid) this.navigateToFishingWaterDetails(fishingWater.uuid);
    if (!isAboutWater && sender?.uuid) this.navigateToUserProfile(sender.uuid);
  }
}
