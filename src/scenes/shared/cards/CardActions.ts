import { Feed } from '@/data/models/Feed';
import type { Share } from '@/navigation/Share';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { KnownLikes } from '@/scenes/shared/likes/KnownLikes';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { showErrorAlert } from '@/ui/shared/alerts/showErrorAlert';
import type { CardCell } from '@/ui/shared/cards/CardCell';
import type { FeedCardActions } from '@/ui/shared/cards/FeedCardActions';

/** What a tap on each part of a card does, in a list and on the item's own page. */
export class CardActions {
  constructor(
    private readonly presenter: CardActions.Presenter,
    private readonly router: SceneRouter,
    private readonly showMore: (feed: Feed) => void,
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
        return (
          feed.fishingWater?.uuid && router.navigateToFishingWaterDetails(feed.fishingWater.uuid)
        );
      case 'PressMore':
        return this.showMore(feed);
      case 'PressReadMore':
        return presenter.presentFullDescription(feed);
      case 'PressImage':
        return router.navigateToGalleryImage(presenter.galleryImages(feed), image);
      case 'ScrollImage':
        return presenter.presentSelectedImage(feed, image);
      case 'PressLike':
        return void KnownLikes.instance
          .toggle(feed)
          .catch((error) => showErrorAlert(router, error));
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
}

export namespace CardActions {
  export type Action = CardCell.Event | CardCell.ImageEvent | FeedCardActions.Event;

  export interface Presenter {
    presentFullDescription(feed: Feed): void;
    presentSelectedImage(feed: Feed, index: number): void;
    share(feed: Feed): Share;
    galleryImages(feed: Feed): FallbackImage[];
  }
}
