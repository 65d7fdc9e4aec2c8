import { FishingWatersSort } from '@/core/FishingWatersSort';
import type { County } from '@/data/models/County';
import { FishingWater } from '@/data/models/FishingWater';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ratingText } from '@/localization/ratingText';
import type { Share } from '@/navigation/Share';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { CardStates } from '@/ui/shared/cards/CardStates';
import { FishingWaterPresenter } from '@/ui/shared/presenters/FishingWaterPresenter';
import { FishingWaterCell } from './FishingWaterCell';
import { FishingWatersLocalization } from './FishingWatersLocalization';
import { FishingWatersModels } from './FishingWatersModels';
import { FishingWatersStyle } from './FishingWatersStyle';

const { TabActionType } = FishingWatersModels;
type TabActionType = FishingWatersModels.TabActionType;

const texts = FishingWatersLocalization.instance;

export class FishingWatersPresenter extends ListPresenter<
  FishingWater,
  FishingWaterCell.Model,
  FishingWatersModels.Model
> {
  protected override readonly noMoreItemsText = texts.noMoreItemsText;
  private readonly waterPresenter = new FishingWaterPresenter();
  private states = new CardStates();

  protected override newCell(water: FishingWater) {
    const { uuid, isPrivate, rating, reviewCount } = water;
    const cell = new FishingWaterCell.Model(this.waterPresenter.thumbnail(water));
    return Object.assign(cell, {
      id: uuid,
      name: isPrivate ? water.name : nameWithKind(water),
      showNameBadge: isPrivate,
      images: isPrivate ? this.waterPresenter.sliderModel(water, this.states.of(water)) : undefined,
      rating: ApplicationLocalization.instance.ratingReviewCount(
        ratingText(rating),
        reviewCount.toLocaleString(),
      ),
    });
  }

  galleryImages(water: FishingWater): FallbackImage[] {
    return this.waterPresenter.galleryImages(water);
  }

  share(water: FishingWater): Share {
    return this.waterPresenter.share(water);
  }

  // What stands around the list

  override presentSelectedTab(tab: TabActionType) {
    super.presentSelectedTab(tab);
    const { privateHeaderView, publicHeaderView, mapButton } = this.model;
    const isPrivate = tab === TabActionType.private;
    privateHeaderView.isVisible = isPrivate;
    privateHeaderView.viewInterface?.reload();
    publicHeaderView.isVisible = !isPrivate;
    publicHeaderView.viewInterface?.reload();
    const title = isPrivate
      ? texts.seePrivateFishingWatersMapTitle
      : texts.seePublicFishingWatersMapTitle;
    mapButton.title = new AttributedText(title, FishingWatersStyle.instance.mapButton.titleStyle);
    mapButton.viewInterface?.reload();
  }

  presentCounties(counties: County[]) {
    const { privateHeaderView } = this.model;
    privateHeaderView.counties = counties;
    privateHeaderView.viewInterface?.reload();
  }

  presentPrivateCounty(county: County | undefined) {
    this.states = new CardStates();
    const { privateHeaderView } = this.model;
    privateHeaderView.selectedCounty = county;
    privateHeaderView.viewInterface?.reload();
  }

  presentPublicCounty(county: County | undefined) {
    const { publicHeaderView } = this.model;
    publicHeaderView.filterTitle = county ? (county.name ?? '') : texts.allFilterTitle;
    publicHeaderView.viewInterface?.reload();
  }

  presentPublicSort(sort: FishingWatersSort) {
    const { publicHeaderView } = this.model;
    publicHeaderView.sortTitle =
      sort === FishingWatersSort.closest ? texts.closestSortTitle : texts.ratingSortTitle;
    publicHeaderView.viewInterface?.reload();
  }

  presentLocationBanner(isVisible: boolean) {
    const { locationBannerView } = this.model;
    locationBannerView.isVisible = isVisible;
    locationBannerView.viewInterface?.reload();
  }
}

/** "Snagov (lac)": many rivers and lakes share their names. */
function nameWithKind({ name, type }: FishingWater): string {
  const { riverTitle, lakeTitle } = ApplicationLocalization.instance;
  return `${name ?? ''} (${type === FishingWater.Type.river ? riverTitle : lakeTitle})`;
}
