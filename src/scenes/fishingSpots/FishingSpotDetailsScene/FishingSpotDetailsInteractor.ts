import { once } from '@/core/helpers/once';
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { canSeeLocation } from '@/data/models/canSeeLocation';
import type { FishingSpot } from '@/data/models/FishingSpot';
import { Report } from '@/data/models/Report';
import { Review } from '@/data/models/Review';
import { DetailsInteractor } from '@/scenes/shared/details/DetailsInteractor';
import { fetchWaterOnMap, type WaterOnMap } from '@/scenes/shared/details/WaterOnMap';
import { reportChoice, shareChoice } from '@/scenes/shared/menus/choices';
import type { CardCell } from '@/ui/shared/cards/CardCell';
import type { FishingSpotCell } from '@/ui/shared/cards/FishingSpotCell';
import type { FishingSpotDetailsPresenter } from './FishingSpotDetailsPresenter';
import { FishingSpotDetailsWorker } from './FishingSpotDetailsWorker';

const { ButtonName } = AnalyticsEvent;

export class FishingSpotDetailsInteractor extends DetailsInteractor<
  FishingSpot,
  FishingSpotDetailsPresenter
> {
  protected override readonly screenName = AnalyticsEvent.ScreenName.fishingSpotDetails;
  protected override readonly entityType = AnalyticsEvent.Entity.Type.fishingSpot;
  private readonly worker = new FishingSpotDetailsWorker(this.id);
  private readonly fetchSpot = once(() => this.worker.fetchSpot());
  private water: WaterOnMap = {};

  protected override async load() {
    const spot = await this.fetchSpot();
    this.water = await fetchWaterOnMap(spot.fishingWater);
    return spot;
  }

  protected override observe(onChange: (spot: FishingSpot) => void) {
    return this.worker.observeSpot(onChange);
  }

  protected override present(spot: FishingSpot) {
    this.presenter.present(spot, this.water);
  }

  protected override moreChoices(spot: FishingSpot) {
    return [
      reportChoice(this.router, spot, Report.Reason.Type.fishingSpot),
      shareChoice(this.router, () => this.presenter.share(spot)),
    ];
  }

  // What is tapped on the card

  /** Its picture and name are those of the page itself. */
  shouldHandleAction(action: CardCell.Action | FishingSpotCell.Action, image = 0) {
    if (!this.entity) return;
    const { fishingWater } = this.entity;
    switch (action) {
      case 'location':
        if (fishingWater?.uuid) this.router.navigateToFishingWaterDetails(fishingWater.uuid);
        break;
      case 'image':
        this.router.navigateToGalleryImage({
          images: this.presenter.galleryImages(this.entity),
          selectedIndex: image,
        });
        break;
      case 'rating':
        this.shouldHandleReviewsAction(ButtonName.actionRating);
        break;
      case 'reviewCount':
        this.shouldHandleReviewsAction(ButtonName.actionReviewCount);
    }
  }

  // And below it

  shouldOpenAuthor() {
    const id = this.entity?.user?.uuid;
    if (id) this.router.navigateToUserProfile(id);
  }

  /** A secret place isn't told to any map. */
  shouldOpenMap() {
    if (!this.entity) return;
    const { uuid, fishingWater, location } = this.entity;
    const isOpen = canSeeLocation(this.entity);
    if (fishingWater?.uuid) {
      this.router.navigateToFishingWaterMap({
        fishingWaterId: fishingWater.uuid,
        showCatches: false,
        showFishingSpots: true,
        fishingSpotId: isOpen ? uuid : undefined,
      });
    } else if (location && isOpen) {
      this.router.navigateToLocationMap(location);
    }
    this.trackPress(ButtonName.cellMap);
  }

  shouldOpenMapDirections() {
    if (!this.entity?.location || !canSeeLocation(this.entity)) return;
    this.router.navigateToMapDirections(this.entity.location);
    this.trackPress(ButtonName.cellMapDirections);
  }

  /** Reviews are written where they are read. */
  shouldHandleReviewsAction(button: AnalyticsEvent.ButtonName) {
    this.router.navigateToReviews({ id: this.id, type: Review.Type.fishingSpot });
    this.trackPress(button);
  }
}
