import type { Feed } from '@/data/models/Feed';
import { FeedDetailsPresenter } from '@/scenes/shared/details/FeedDetailsPresenter';
import { placeRow } from '@/scenes/shared/details/placeRow';
import type { WaterOnMap } from '@/scenes/shared/details/WaterOnMap';
import { PostDetailsLocalization } from './PostDetailsLocalization';

export class PostDetailsPresenter extends FeedDetailsPresenter {
  protected override readonly texts = PostDetailsLocalization.instance;

  /** A secret place has no pin, not even for its author. */
  override present(feed: Feed, water: WaterOnMap) {
    const map = placeRow(feed, water, feed.isLocationVisible);
    this.presentRows({ ...this.feedRows(feed, water), map });
  }
}
