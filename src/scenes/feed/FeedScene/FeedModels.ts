/*
 * Gathers the models of the feed's parts in one object, which the scene draws and the presenter
 * changes. Each part has its own model, so it can be redrawn without the others.
 */
import { fill } from '@/core/helpers/fill';
import type { Feed } from '@/data/models/Feed';
import { TabView } from '@/ui/kit/buttons/TabView';
import { FlatListView } from '@/ui/kit/lists/FlatListView';
import { SlidingBarView } from '@/ui/kit/navigation/SlidingBarView';
import { FeedFloatingButton } from './FeedFloatingButton';
import { FeedHeaderView } from './FeedHeaderView';
import { FeedLocalization } from './FeedLocalization';
import { FeedUpdatesBannerView } from './FeedUpdatesBannerView';

export namespace FeedModels {
  /** In the order of the tab bar. */
  export enum TabActionType {
    all,
    following,
  }

  export class Model {
    readonly navigationView = new SlidingBarView.Model();
    /**
     * all is 0 and following is 1, the places of their titles in this array; the two orders have
     * to change together.
     */
    readonly tabView = new TabView.Model(
      [FeedLocalization.instance.allTitle, FeedLocalization.instance.followingTitle],
      TabActionType.all,
    );
    readonly listView = fill(new FlatListView.Model<Feed>(), {
      // The bar, when it shows, pushes the list that far out of the screen.
      bottomInset: SlidingBarView.height,
    });
    /**
     * The presenter replaces this object as a whole, so read it from here each time and don't hold
     * on to it.
     */
    readonly headerView = new FeedHeaderView.Model();
    readonly bannerView = new FeedUpdatesBannerView.Model();
    readonly floatingButton = new FeedFloatingButton.Model();
  }
}
