import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import { OwnerType } from '@/core/OwnerType';
import type { SceneTag } from '@/core/SceneTag';
import type { RouteParameters } from '@/navigation/RouteParameters';
import { CardListInteractor } from '@/scenes/shared/cards/CardListInteractor';
import { userCatches, waterCatches } from '@/scenes/shared/cards/catchSources';
import type { CatchesPresenter } from './CatchesPresenter';
import type { CatchesRouter } from './CatchesRouter';

const { ButtonName, ScreenName } = AnalyticsEvent;

export class CatchesInteractor extends CardListInteractor {
  private readonly analyticsManager = new AnalyticsManager();

  constructor(
    private readonly shown: RouteParameters[SceneTag.CatchesScene],
    presenter: CatchesPresenter,
    router: CatchesRouter,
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
    this.router.navigateToFishingWaterMap(this.shown.id, true, false);
    this.analyticsManager.trackPress(ScreenName.catches, ButtonName.footerSeeMap);
  }
}
