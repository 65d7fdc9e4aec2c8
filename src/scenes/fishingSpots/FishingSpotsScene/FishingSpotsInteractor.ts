/*
 * Runs the list of fishing spots of one user or one water. The route parameters choose the source,
 * which the inherited list code holds and pages through, and the menu of a spot has a single
 * choice, to report it. For a water there is also a way to its map.
 */
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import { OwnerType } from '@/core/OwnerType';
import type { SceneTag } from '@/core/SceneTag';
import type { FishingSpot } from '@/data/models/FishingSpot';
import { Report } from '@/data/models/Report';
import type { RouteParameters } from '@/navigation/RouteParameters';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { reportChoice } from '@/scenes/shared/menus/choices';
import { userSpots, waterSpots } from '@/scenes/shared/spots/spotSources';
import { FishingSpotListInteractor } from '../shared/list/FishingSpotListInteractor';
import type { FishingSpotListPresenter } from '../shared/list/FishingSpotListPresenter';

const { ButtonName, ScreenName } = AnalyticsEvent;

export class FishingSpotsInteractor extends FishingSpotListInteractor {
  private readonly analyticsManager = new AnalyticsManager();

  constructor(
    private readonly shown: RouteParameters[SceneTag.FishingSpotsScene],
    presenter: FishingSpotListPresenter,
    router: SceneRouter,
  ) {
    // `shown` is assigned only once `super` has returned, so `newSource` must not be called while
    // the base class is being constructed.
    super(presenter, router);
  }

  /**
   * `type` tells what the id stands for: anything but `user` is taken as a water.
   */
  protected override newSource() {
    const { id, type } = this.shown;
    return type === OwnerType.user ? userSpots(id) : waterSpots(id);
  }

  protected override moreChoices(spot: FishingSpot) {
    return [reportChoice(this.router, spot, Report.Reason.Type.fishingSpot)];
  }

  /**
   * Meant for the list of a water only, as the list's id is passed on as a water id.
   */
  shouldNavigateToFishingWaterMap() {
    this.router.navigateToFishingWaterMap({ fishingWaterId: this.shown.id, showCatches: false });
    this.analyticsManager.trackPress(ScreenName.fishingSpots, ButtonName.footerSeeMap);
  }
}
