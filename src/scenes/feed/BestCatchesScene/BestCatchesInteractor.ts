import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import { BlockedUsers } from '../shared/BlockedUsers';
import { NewsInteractor } from '../shared/NewsInteractor';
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

export class BestCatchesInteractor extends NewsInteractor<BestCatchesPresenter> {
  private readonly worker = new BestCatchesWorker();
  protected override readonly blockedUsers = new BlockedUsers();
  private readonly analyticsManager = new AnalyticsManager();

  protected override newLists() {
    const { weeklyCatches, monthlyCatches } = this.worker;
    return [this.holdCards(weeklyCatches), this.holdCards(monthlyCatches)] as const;
  }

  shouldHandleTabAction(tab: TabActionType) {
    if (!this.shouldSelectTab(tab)) return;
    this.analyticsManager.trackPress(ScreenName.bestCatches, TAB_BUTTONS[tab]);
  }
}
