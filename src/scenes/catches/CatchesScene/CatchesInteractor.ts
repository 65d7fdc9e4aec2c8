import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import { OwnerType } from '@/core/OwnerType';
import type { SceneTag } from '@/core/SceneTag';
import type { RouteParameters } from '@/navigation/RouteParameters';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { CardListInteractor } from '@/scenes/shared/cards/CardListInteractor';
import type { CardListPresenter } from '@/scenes/shared/cards/CardListPresenter';
import { userCatches, waterCatches } from '@/scenes/shared/cards/catchSources';

const { ButtonName, ScreenName } = AnalyticsEvent;

export class CatchesInteractor extends CardListInteractor {
  private readonly analyticsManager = new AnalyticsManager();

  constructor(
    private readonly shown: RouteParameters[SceneTag.CatchesScene],
    presenter: CardListPresenter,
    router: SceneRouter,
  ) {
    super(presenter, router);
  }

  protected override newLists() {
    const { id, type, showPersonalRecords } = this.shown;
    const catches =
      type === OwnerType.user
        ? userCatches({ userId: id, showPersonalRecords })
        : waterCatches({ fishingWaterId: id, showPersonalRecords });
    return [this.holdCards(catches)] as const;
  }

  shouldNavigateToFishingWaterMap() {
    this.router.navigateToFishingWaterMap({
      fishingWaterId: this.shown.id,
      showFishingSpots: false,
    });
    this.analyticsManager.trackPress(ScreenName.catches, ButtonName.footerSeeMap);
  }
}
