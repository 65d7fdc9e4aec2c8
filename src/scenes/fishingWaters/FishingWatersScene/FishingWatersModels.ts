import type { FishingWater } from '@/data/models/FishingWater';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { ImageTitleButton } from '@/ui/kit/buttons/ImageTitleButton';
import { TabView } from '@/ui/kit/buttons/TabView';
import { SlidingBarView } from '@/ui/kit/navigation/SlidingBarView';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { PermissionBannerView } from '@/ui/shared/rows/PermissionBannerView';
import { FishingWatersLocalization } from './FishingWatersLocalization';
import { FishingWatersPrivateHeaderView } from './FishingWatersPrivateHeaderView';
import { FishingWatersPublicHeaderView } from './FishingWatersPublicHeaderView';
import { FishingWatersStyle } from './FishingWatersStyle';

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
    readonly mapButton = new ImageTitleButton.Model();

    constructor() {
      super();
      const { room, look, titleStyle } = FishingWatersStyle.instance.mapButton;
      // The bar, when it shows, pushes the list that far out of the screen.
      this.listView.bottomInset = SlidingBarView.height + room;
      const { seePrivateFishingWatersMapTitle } = FishingWatersLocalization.instance;
      const title = new AttributedText(seePrivateFishingWatersMapTitle, titleStyle);
      Object.assign(this.mapButton, look, { title });
    }
  }
}
