import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import { CardListInteractor } from '@/scenes/shared/cardList/CardListInteractor';
import { BestCatchesModels } from './BestCatchesModels';
import type { BestCatchesPresenter } from './BestCatchesPresenter';
import { BestCatchesWorker } from './BestCatchesWorker';

const { ButtonName, ScreenName } = AnalyticsEvent;
const { TabActionType } = BestCatchesModels;
type TabActionType = BestCatchesModels.TabActionType;

const TAB_BUTTONS = {
  [TabActionType.weekly]: ButtonName.tabWeekly,
  [TabActionType.monthly]: ButtonName.tabMonthly,
};

export class BestCatchesInteractor extends CardListInteractor<BestCatchesPresenter> {
  private readonly worker = new BestCatchesWorker();
  private readonly weeklyFeeds = this.holdCards(this.worker.weeklyCatches);
  private readonly monthlyFeeds = this.holdCards(this.worker.monthlyCatches);
  protected override readonly lists = [this.weeklyFeeds, this.monthlyFeeds] as const;
  private readonly analyticsManager = new AnalyticsManager();

  shouldHandleTabAction(tab: TabActionType) {
    if (!this.shouldSelectTab(tab)) return;
    this.analyticsManager.trackPress(ScreenName.bestCatches, TAB_BUTTONS[tab]);
  }
}
