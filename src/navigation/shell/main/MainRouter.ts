import { isDocumentId } from '@/core/helpers/textChecks';
import { Feed } from '@/data/models/Feed';
import type { Notification } from '@/data/models/Notification';
import { notificationWays } from '@/navigation/notificationWays';
import { SceneRouter } from '@/navigation/SceneRouter';
import { Share } from '@/navigation/Share';

/** Leads also from opened share links and tapped notifications to what they are about. */
export class MainRouter extends SceneRouter {
  handleShareNavigation({ entityId: id, type }: Share) {
    if (!isDocumentId(id)) return;
    switch (type) {
      case Share.Type.userProfile:
        return this.navigateToUserProfile(id);
      case Share.Type.catchDetails:
        return this.navigateToCatchDetails(id);
      case Share.Type.userPostDetails:
        return this.navigateToPostDetails({ postId: id, type: Feed.Type.userPost });
      case Share.Type.fishingWaterPostDetails:
        return this.navigateToPostDetails({ postId: id, type: Feed.Type.fishingWaterPost });
      case Share.Type.fishingSpotDetails:
        return this.navigateToFishingSpotDetails(id);
      case Share.Type.publicFishingWaterDetails:
      case Share.Type.privateFishingWaterDetails:
        return this.navigateToFishingWaterDetails(id);
    }
  }

  handleNotificationNavigation(type: Notification.Type, id: string) {
    const way = notificationWays[type];
    if (way.leadsTo === 'sender') return this.navigateToUserProfile(id);
    const feed = { uuid: id, type: way.feedType };
    if (way.leadsTo === 'discussion') this.navigateToDiscussion(feed);
    else this.navigateToFeed(feed);
  }
}
