import { Feed } from '@/data/models/Feed';
import { Report } from '@/data/models/Report';
import { User } from '@/data/models/User';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { showSheet } from '@/ui/shared/alerts/showSheet';
import type { CardCell } from '@/ui/shared/cards/CardCell';
import type { FeedCardActions } from '@/ui/shared/cards/FeedCardActions';
import { isCurrentUser } from '@/ui/shared/presenters/newShare';
import type { CardLikes } from './CardLikes';
import type { CardListPresenter } from './CardListPresenter';

/** What a tap on each part of a card does. */
export class CardActions {
  constructor(
    private readonly presenter: CardListPresenter,
    private readonly router: SceneRouter,
    private readonly likes: CardLikes,
  ) {}

  /** The image counts where one was tapped or swiped to. */
  handle(action: CardActions.Action, feed: Feed, image: number) {
    const { presenter, router } = this;
    const { uuid = '', type } = feed;
    switch (action) {
      case 'PressAvatar':
      case 'PressName':
        return feed.user?.uuid && router.navigateToUserProfile(feed.user.uuid);
      case 'PressLocation':
        return this.openFishingWater(feed);
      case 'PressMore':
        return this.showMore(feed);
      case 'PressReadMore':
        return presenter.presentFullDescription(feed);
      case 'PressImage':
        return router.navigateToGalleryImage(presenter.galleryImages(feed), image);
      case 'ScrollImage':
        return presenter.presentSelectedImage(feed, image);
      case 'PressLike':
        return User.currentUser && this.likes.toggle(feed, User.currentUser);
      case 'PressComment':
      case 'PressCommentCount':
        return router.navigateToComments(type, uuid);
      case 'PressShare':
        return router.share(presenter.share(feed));
      case 'PressDetails':
        return type === Feed.Type.catch
          ? router.navigateToCatchDetails(uuid)
          : router.navigateToPostDetails(uuid, type);
      case 'PressLikeCount':
        return router.navigateToLikes(uuid, type);
    }
  }

  private openFishingWater({ fishingWater }: Feed) {
    if (fishingWater?.uuid) this.router.navigateToFishingWaterDetails(fishingWater.uuid);
  }

  /** Nobody reports oneself. */
  private showMore(feed: Feed) {
    const { reportTitle, shareTitle } = ApplicationLocalization.instance;
    const type = isCurrentUser(feed.user) ? undefined : Feed.reportEntityType(feed);
    const report = () => {
      if (feed.uuid && type) this.router.navigateToReportEntity(new Report.Entity(feed.uuid, type));
    };
    const share = () => this.router.share(this.presenter.share(feed));
    showSheet(this.router, [
      ...(type ? [{ title: reportTitle, onPress: report }] : []),
      { title: shareTitle, onPress: share },
    ]);
  }
}

export namespace CardActions {
  export type Action = CardCell.Event | CardCell.ImageEvent | FeedCardActions.Event;
}
