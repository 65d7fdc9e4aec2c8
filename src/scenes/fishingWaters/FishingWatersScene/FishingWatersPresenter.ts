import { FishingWatersSort } from '@/core/FishingWatersSort';
import { fill } from '@/core/helpers/fill';
import type { County } from '@/data/models/County';
import { FishingWater } from '@/data/models/FishingWater';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ratingText } from '@/localization/ratingText';
import type { Share } from '@/navigation/Share';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { redraw } from '@/ui/kit/base/redraw';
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
    return fill(new FishingWaterCell.Model(this.waterPresenter.thumbnail(water)), {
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
    redraw(privateHeaderView, { isVisible: isPrivate });
    redraw(publicHeaderView, { isVisible: !isPrivate });
    const title = isPrivate
      ? texts.seePrivateFishingWatersMapTitle
      : texts.seePublicFishingWatersMapTitle;
    const { titleStyle } = FishingWatersStyle.instance.mapButton;
    redraw(mapButton, { title: new AttributedText(title, titleStyle) });
  }

  presentCounties(counties: County[]) {
    redraw(this.model.privateHeaderView, { counties });
  }

  presentPrivateCounty(county: County | undefined) {
    this.states = new CardStates();
    redraw(this.model.privateHeaderView, { selectedCounty: county });
  }

  presentPublicCounty(county: County | undefined) {
    const filterTitle = county ? (county.name ?? '') : texts.allFilterTitle;
    redraw(this.model.publicHeaderView, { filterTitle });
  }

  presentPublicSort(sort: FishingWatersSort) {
    const isClosest = sort === FishingWatersSort.closest;
    const sortTitle = isClosest ? texts.closestSortTitle : texts.ratingSortTitle;
    redraw(this.model.publicHeaderView, { sortTitle });
  }

  presentLocationBanner(isVisible: boolean) {
    redraw(this.model.locationBannerView, { isVisible });
  }
}

/** "Snagov (lac)": many rivers and lakes share their names. */
function nameWithKind({ name, type }: FishingWater): string {
  const { riverTitle, lakeTitle } = ApplicationLocalization.instance;
  return `${name ?? ''} (${type === FishingWater.Type.river ? riverTitle : lakeTitle})`;
}
