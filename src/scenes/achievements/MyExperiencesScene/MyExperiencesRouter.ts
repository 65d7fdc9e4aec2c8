import { Experience } from '@/data/models/Experience';
import { isCurrentUser } from '@/data/models/isCurrentUser';
import { SceneRouter } from '@/navigation/SceneRouter';

const { Type } = Experience;

export class MyExperiencesRouter extends SceneRouter {
  /** Leads to what has won the points. */
  navigateToSource({ type, user, feed, fishingSpot, review }: Experience) {
    switch (type) {
      case Type.inviteUser:
        if (user?.uuid && !isCurrentUser(user)) this.navigateToUserDetails(user.uuid);
        return;
      case Type.addCatch:
      case Type.addPost:
        return this.navigateToFeed(feed);
      case Type.addFishingSpot:
        if (fishingSpot?.uuid) this.navigateToFishingSpotDetails(fishingSpot.uuid);
        return;
      case Type.addReview:
        return this.navigateToReviewed(review);
    }
  }
}
