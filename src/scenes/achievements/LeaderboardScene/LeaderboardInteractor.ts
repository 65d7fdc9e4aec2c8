import { ApplicationLimits } from '@/core/ApplicationLimits';
import { copyFields } from '@/core/helpers/copyFields';
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import type { User } from '@/data/models/User';
import { ListInteractor } from '@/scenes/shared/list/ListInteractor';
import type { LeaderboardPresenter } from './LeaderboardPresenter';
import { LeaderboardWorker } from './LeaderboardWorker';

const { ButtonName, ScreenName } = AnalyticsEvent;

export class LeaderboardInteractor extends ListInteractor<User, LeaderboardPresenter> {
  private readonly worker = new LeaderboardWorker();
  private readonly analyticsManager = new AnalyticsManager();

  protected override newLists() {
    const { activeUsers } = this.worker;
    return [this.hold(activeUsers, ApplicationLimits.PaginationLimit.activeUsers)] as const;
  }

  /** Not the points: whoever has lost some between two pages keeps the place they had. */
  updateItem(user: User, source: User) {
    copyFields(user, source, { experience: user.experience });
  }

  shouldNavigateToSearchUsers() {
    this.router.navigateToSearchUsers();
    this.analyticsManager.trackPress(ScreenName.leaderboard, ButtonName.navigationSearch);
  }
}
