import { isDocumentId } from '@/core/helpers/textChecks';
import { Feed } from '@/data/models/Feed';
import { Notification } from '@/data/models/Notification';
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

  handleNotificationNavigation(type: string, id: string) {
    const { Type } = Notification;
    switch (type) {
      case Type.userCatchAdd:
      case Type.userRecordCatchAdd:
      case Type.fishingWaterCatchAdd:
      case Type.fishingWaterRecordCatchAdd:
      case Type.userCatchLike:
      case Type.catchOfTheWeek:
      case Type.catchOfTheMonth:
        return this.navigateToCatchDetails(id);
      // The latter two also come about a water's own post, which the page finds.
      case Type.userPostAdd:
      case Type.fishingWaterPostAdd:
      case Type.userPostLike:
        return this.navigateToPostDetails({ postId: id, type: Feed.Type.userPost });
      // Comments lie above their item, so that going back leads to it.
      case Type.userCatchComment:
        this.navigateToCatchDetails(id);
        return this.navigateToComments({ id, type: Feed.Type.catch });
      case Type.userPostComment:
        this.navigateToPostDetails({ postId: id, type: Feed.Type.userPost });
        return this.navigateToComments({ id, type: Feed.Type.userPost });
      case Type.fishingWaterPostComment:
        this.navigateToPostDetails({ postId: id, type: Feed.Type.fishingWaterPost });
        return this.navigateToComments({ id, type: Feed.Type.fishingWaterPost });
      case Type.userFollow:
      case Type.referralUser:
        return this.navigateToUserProfile(id);
    }
  }
}
