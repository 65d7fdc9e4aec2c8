import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import { SessionManager } from '@/core/managers/SessionManager';
import { SceneInteractor } from '@/scenes/shared/SceneInteractor';
import { Work } from '@/scenes/shared/Work';
import { askToConfirm, type Question } from '@/ui/shared/alerts/askToConfirm';
import type { UserSettingsRow } from './userSettingsGroups';
import type { UserSettingsPresenter } from './UserSettingsPresenter';

export class UserSettingsInteractor extends SceneInteractor<UserSettingsPresenter> {
  private readonly analyticsManager = new AnalyticsManager();
  private readonly sessionManager = SessionManager.instance;
  private readonly work = new Work(this.router);

  /** The menu may have been left, and opened again, while the sign-in was being ended. */
  override shouldSetupScene() {
    const { ending } = this.sessionManager;
    if (ending) this.followEnding(ending);
  }

  shouldHandleAction(row: UserSettingsRow) {
    if (row.ending === undefined) row.open(this.router);
    else this.askToEnd(row.ending, row.question);
    this.analyticsManager.trackPress(AnalyticsEvent.ScreenName.userSettings, row.button);
  }

  /** Who is being logged out isn't asked any more: a "yes" would change nothing. */
  private askToEnd(type: SessionManager.EndingType, question: Question) {
    if (this.sessionManager.ending) return;
    askToConfirm(this.router, question, () => this.followEnding(this.sessionManager.end(type)));
  }

  private followEnding({ type, result }: SessionManager.Ending) {
    void this.work.do(
      () => result,
      (isLoading) => this.presenter.presentEnding(type, isLoading),
    );
  }
}
