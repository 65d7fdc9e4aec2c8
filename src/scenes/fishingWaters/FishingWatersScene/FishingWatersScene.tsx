import { View } from 'react-native';
import type { County } from '@/data/models/County';
import type { FishingWater } from '@/data/models/FishingWater';
import { ListView } from '@/scenes/shared/list/ListView';
import { OnceShown } from '@/scenes/shared/OnceShown';
import { TabScene } from '@/scenes/shared/TabScene';
import { ImageTitleButton } from '@/ui/kit/buttons/ImageTitleButton';
import { TabView } from '@/ui/kit/buttons/TabView';
import { EmptyListText } from '@/ui/kit/lists/EmptyListText';
import { slideControls } from '@/ui/kit/navigation/slideControls';
import { SlidingBarView } from '@/ui/kit/navigation/SlidingBarView';
import { PermissionBannerView } from '@/ui/shared/rows/PermissionBannerView';
import { FishingWaterCell } from './FishingWaterCell';
import { FishingWatersInteractor } from './FishingWatersInteractor';
import { FishingWatersLocalization } from './FishingWatersLocalization';
import { FishingWatersModels } from './FishingWatersModels';
import { FishingWatersNavigationView } from './FishingWatersNavigationView';
import { FishingWatersPresenter } from './FishingWatersPresenter';
import { FishingWatersPrivateHeaderView } from './FishingWatersPrivateHeaderView';
import { FishingWatersPublicHeaderView } from './FishingWatersPublicHeaderView';
import { FishingWatersStyle } from './FishingWatersStyle';

/** The second tab: all lakes and rivers. */
export class FishingWatersScene extends TabScene<FishingWatersModels.Model> {
  static readonly Model = FishingWatersModels.Model;

  private readonly presenter = new FishingWatersPresenter(this.props.model);
  protected readonly interactor = new FishingWatersInteractor(this.presenter, this.router);

  private readonly openWater = (id?: string) => this.interactor.shouldOpenWater(id);
  private readonly showMore = (id?: string) => this.interactor.shouldShowMore(id);
  private readonly openImage = (id: string | undefined, index: number) =>
    this.interactor.shouldOpenImage(id, index);

  private readonly onPressCounty = (county: County | undefined) =>
    this.interactor.shouldUpdatePrivateCounty(county);

  private readonly onScroll = (offset: number, previousOffset: number) => {
    const { navigationView, mapButton } = this.props.model;
    slideControls([navigationView, mapButton], offset, previousOffset);
  };

  private readonly renderWater = (water: FishingWater) => (
    <FishingWaterCell
      model={this.presenter.cell(water)}
      onPress={this.openWater}
      onPressMore={this.showMore}
      onPressImage={this.openImage}
    />
  );

  override render() {
    const { interactor } = this;
    const { model } = this.props;
    const { layout } = FishingWatersStyle.instance;
    return (
      <View style={layout.content}>
        <SlidingBarView
          model={model.navigationView}
          bar={
            <FishingWatersNavigationView
              onPressSearch={() => interactor.shouldNavigateToSearchFishingWaters()}
              onPressMap={() => interactor.shouldHandleNavigationMapAction()}
            />
          }
        >
          <TabView
            model={model.tabView}
            onPressTab={(tab) => interactor.shouldHandleTabAction(tab)}
          />
          <FishingWatersPrivateHeaderView
            model={model.privateHeaderView}
            onPressCounty={this.onPressCounty}
          />
          <FishingWatersPublicHeaderView
            model={model.publicHeaderView}
            onPressFilter={() => interactor.shouldNavigateToFilterFishingWaters()}
            onPressSort={() => interactor.shouldNavigateToSortFishingWaters()}
          />
          <PermissionBannerView
            model={model.locationBannerView}
            onPressButton={() => this.router.openSettings()}
            style={layout.locationBanner}
          />
          <OnceShown>
            <ListView
              model={model.listView}
              interactor={interactor}
              typeOf={({ isPrivate }) => String(isPrivate)}
              renderCell={this.renderWater}
              renderEmptyState={() =>
                // Without a position there are waters all the same: the banner says how to see them.
                model.locationBannerView.isVisible ? null : (
                  <EmptyListText>{FishingWatersLocalization.instance.noItemsText}</EmptyListText>
                )
              }
              onScroll={this.onScroll}
            />
          </OnceShown>
        </SlidingBarView>
        <ImageTitleButton
          model={model.mapButton}
          onPress={() => interactor.shouldHandleFloatingMapAction()}
          style={layout.mapButton}
        />
      </View>
    );
  }
}
