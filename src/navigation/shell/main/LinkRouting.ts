import { isDocumentId } from '@/core/helpers/textChecks';
import { Feed } from '@/data/models/Feed';
import { Notification } from '@/data/models/Notification';
import { User } from '@/data/models/User';
import type { NavigationManager } from '@/navigation/NavigationManager';
import { Share } from '@/navigation/Share';

/** Leads from opened share links and tapped notifications to what they are about. */
export class LinkRouting {
  constructor(
    private readonly router: NavigationManager,
    private readonly showOwnProfile: () => void,
  ) {}

  openShare({ entityId: id, type }: Share) {
    if (!isDocumentId(id)) return;
    switch (type) {
      case Share.Type.userProfile:
        return this.openUserProfile(id);
      case Share.Type.catchDetails:
        return this.router.navigateToCatchDetails(id);
      case Share.Type.userPostDetails:
        return this.router.navigateToPostDetails(id, Feed.Type.userPost);
      case Share.Type.fishingWaterPostDetails:
        return this.router.navigateToPostDetails(id, Feed.Type.fishingWaterPost);
      case Share.Type.fishingSpotDetails:
        return this.router.navigateToFishingSpotDetails(id);
      case Share.Type.publicFishingWaterDetails:
      case Share.Type.privateFishingWaterDetails:
        return this.router.navigateToFishingWaterDetails(id);
    }
  }

  openNotification(type: string, id: string) {
    const { Type } = Notification;
    switch (type) {
      case Type.userCatchAdd:
      case Type.userRecordCatchAdd:
      case Type.fishingWaterCatchAdd:
      case Type.fishingWaterRecordCatchAdd:
      case Type.userCatchLike:
      case Type.catchOfTheWeek:
      case Type.catchOfTheMonth:
        return this.router.navigateToCatchDetails(id);
      case Type.userPostAdd:
      case Type.fishingWaterPostAdd:
      case Type.userPostLike:
        return this.router.navigateToPostDetails(id, Feed.Type.userPost);
      // Comments lie above their item, so that going back leads to it.
      case Type.userCatchComment:
        this.router.navigateToCatchDetails(id);
        return this.router.navigateToComments(Feed.Type.catch, id);
      case Type.userPostComment:
        this.router.navigateToPostDetails(id, Feed.Type.userPost);
        return this.router.navigateToComments(Feed.Type.userPost, id);
      case Type.fishingWaterPostComment:
        this.router.navigateToPostDetails(id, Feed.Type.fishingWaterPost);
        return this.router.navigateToComments(Feed.Type.fishingWaterPost, id);
      case Type.userFollow:
      case Type.referralUser:
        return this.openUserProfile(id);
    }
  }

  private openUserProfile(id: string) {
    if (id === User.currentUser?.uuid) this.showOwnProfile();
    else this.router.navigateToUserDetails(id);
  }
}
