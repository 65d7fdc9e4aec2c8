import { fill } from '@/core/helpers/fill';
import type { FishingWater } from '@/data/models/FishingWater';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { ImageTitleButton } from '@/ui/kit/buttons/ImageTitleButton';
import { TabView } from '@/ui/kit/buttons/TabView';
import { FlatListView } from '@/ui/kit/lists/FlatListView';
import { SlidingBarView } from '@/ui/kit/navigation/SlidingBarView';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { PermissionBannerView } from '@/ui/shared/rows/PermissionBannerView';
import { FishingWatersLocalization } from './FishingWatersLocalization';
import { FishingWatersPrivateHeaderView } from './FishingWatersPrivateHeaderView';
import { FishingWatersPublicHeaderView } from './FishingWatersPublicHeaderView';
import { FishingWatersStyle } from './FishingWatersStyle';

const { mapButton } = FishingWatersStyle.instance;

export namespace FishingWatersModels {
  /** In the order of the tab bar. */
  export enum TabActionType {
    private,
    public,
  }

  export class Model extends ListPresenter.Model<FishingWater> {
    readonly navigationView = new SlidingBarView.Model();
    override readonly tabView = new TabView.Model(
      [
        FishingWatersLocalization.instance.privateTabTitle,
        FishingWatersLocalization.instance.publicTabTitle,
      ],
      TabActionType.private,
    );
    readonly privateHeaderView = new FishingWatersPrivateHeaderView.Model();
    readonly publicHeaderView = new FishingWatersPublicHeaderView.Model();
    readonly locationBannerView = new PermissionBannerView.Model(
      FishingWatersLocalization.instance.locationBannerTitle,
      FishingWatersLocalization.instance.locationBannerSubtitle,
    );
    override readonly listView = fill(new FlatListView.Model<FishingWater>(), {
      // The bar, when it shows, pushes the list that far out of the screen.
      bottomInset: SlidingBarView.height + mapButton.room,
    });
    readonly mapButton = fill(new ImageTitleButton.Model(), {
      ...mapButton.look,
      title: new AttributedText(
        FishingWatersLocalization.instance.seePrivateFishingWatersMapTitle,
        mapButton.titleStyle,
      ),
    });
  }
}
