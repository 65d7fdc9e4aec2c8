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

  handle(action: CardActions.Action, feed: Feed, image = 0) {
    const { cards, router } = this;
    const { uuid: id = '', type } = feed;
    switch (action) {
      case 'avatar':
      case 'name':
        return feed.user?.uuid && router.navigateToUserProfile(feed.user.uuid);
      case 'location':
        return (
          feed.fishingWater?.uuid && router.navigateToFishingWaterDetails(feed.fishingWater.uuid)
        );
      case 'more':
        return this.showMore?.(feed);
      case 'image':
        return router.navigateToGalleryImage({
          images: cards.galleryImages(feed),
          selectedIndex: image,
        });
      case 'like':
        return void KnownLikes.instance
          .toggle(feed)
          .catch((error) => showErrorAlert(router, error));
      case 'comment':
      case 'commentCount':
        return router.navigateToComments({ id, type });
      case 'share':
        return router.share(cards.share(feed));
      case 'details':
        return router.navigateToFeed(feed);
      case 'likeCount':
        return router.navigateToLikes({ id, type });
    }
  }
}

export namespace CardActions {
  export type Action = CardCell.Action | FeedCardActions.Action;
}
