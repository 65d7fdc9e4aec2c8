import type { Feed } from '@/data/models/Feed';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { KnownLikes } from '@/scenes/shared/likes/KnownLikes';
import { showErrorAlert } from '@/ui/shared/alerts/showErrorAlert';
import type { CardCell } from '@/ui/shared/cards/CardCell';
import type { FeedCardActions } from '@/ui/shared/cards/FeedCardActions';
import type { FeedCards } from './FeedCards';

/** What a tap on each part of a card does, in a list and on the item's own page. */
export class CardActions {
  constructor(
    private readonly cards: FeedCards,
    private readonly router: SceneRouter,
    /** Left out where the dots are in the screen's bar. */
    private readonly showMore?: (feed: Feed) => void,
  ) {}

  /** The image counts where one was tapped or swiped to. */
  handle(action: CardActions.Action, feed: Feed, image: number) {
    const { cards, router } = this;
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
        return this.showMore?.(feed);
      case 'PressReadMore':
        return cards.presentFullDescription(feed);
      case 'PressImage':
        return router.navigateToGalleryImage(cards.galleryImages(feed), image);
      case 'ScrollImage':
        return cards.presentSelectedImage(feed, image);
      case 'PressLike':
        return void KnownLikes.instance
          .toggle(feed)
          .catch((error) => showErrorAlert(router, error));
      case 'PressComment':
      case 'PressCommentCount':
        return router.navigateToComments(type, uuid);
      case 'PressShare':
        return router.share(cards.share(feed));
      case 'PressDetails':
        return router.navigateToFeed(feed);
      case 'PressLikeCount':
        return router.navigateToLikes(uuid, type);
    }
  }
}

export namespace CardActions {
  export type Action = CardCell.Event | CardCell.ImageEvent | FeedCardActions.Event;
}
