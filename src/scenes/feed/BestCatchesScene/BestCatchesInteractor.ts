import { EventManager } from '@/core/EventManager';
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { CardListInteractor } from '@/scenes/shared/cardList/CardListInteractor';
import { BestCatchesModels } from './BestCatchesModels';
import type { BestCatchesPresenter } from './BestCatchesPresenter';
import { BestCatchesWorker } from './BestCatchesWorker';

const { ButtonName, ScreenName } = AnalyticsEvent;
const { Tab } = BestCatchesModels;
type Tab = BestCatchesModels.Tab;

const TAB_BUTTONS = {
  [Tab.weekly]: ButtonName.tabWeekly,
  [Tab.monthly]: ButtonName.tabMonthly,
};

export class BestCatchesInteractor extends CardListInteractor<BestCatchesPresenter> {
  private readonly worker = new BestCatchesWorker();
  private readonly weeklyFeeds = this.holdCards(this.worker.weeklyCatches);
  private readonly monthlyFeeds = this.holdCards(this.worker.monthlyCatches);
  protected override readonly lists = [this.weeklyFeeds, this.monthlyFeeds] as const;
  private readonly analyticsManager = new AnalyticsManager();

  constructor(presenter: BestCatchesPresenter, router: SceneRouter) {
    super(presenter, router, () => {
      EventManager.instance.sendMyProfileEvent();
      router.navigateToRoot();
    });
  }

  shouldHandleTab(tab: Tab) {
    if (!this.shouldSelectTab(tab)) return;
    this.analyticsManager.trackPress(ScreenName.bestCatches, TAB_BUTTONS[tab]);
  }
}
