import { Configuration } from '@/core/Configuration';
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import { SessionManager } from '@/core/managers/SessionManager';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { SceneInteractor } from '@/scenes/shared/SceneInteractor';
import { Work } from '@/scenes/shared/Work';
import { askToConfirm, type Question } from '@/ui/shared/alerts/askToConfirm';
import { invitation } from '@/ui/shared/presenters/invitation';
import { UserSettingsLocalization } from './UserSettingsLocalization';
import { UserSettingsModels } from './UserSettingsModels';
import type { UserSettingsPresenter } from './UserSettingsPresenter';

const { ButtonName, ScreenName } = AnalyticsEvent;
const { EndingType } = SessionManager;
const { ItemType } = UserSettingsModels;
type ItemType = UserSettingsModels.ItemType;

const BUTTONS = {
  [ItemType.pushNotifications]: ButtonName.cellPushNotifications,
  [ItemType.blockedUsers]: ButtonName.cellBlockedUsers,
  [ItemType.termsAndConditions]: ButtonName.cellTermsAndConditions,
  [ItemType.privacyPolicy]: ButtonName.cellPrivacyPolicy,
  [ItemType.report]: ButtonName.cellReportProblem,
  [ItemType.share]: ButtonName.cellShareApp,
  [ItemType.logout]: ButtonName.cellLogout,
  [ItemType.removeAccount]: ButtonName.cellRemoveAccount,
};

/** The row that shows how the sign-in is being ended. */
const ENDING_ROWS = {
  [EndingType.logout]: ItemType.logout,
  [EndingType.removeAccount]: ItemType.removeAccount,
};

export class UserSettingsInteractor extends SceneInteractor<UserSettingsPresenter> {
  private readonly analyticsManager = new AnalyticsManager();
  private readonly sessionManager = SessionManager.instance;
  private readonly work = new Work(this.router);

  /** The menu may have been left, and opened again, while the sign-in was being ended. */
  override shouldSetupScene() {
    const { ending } = this.sessionManager;
    if (ending) this.followEnding(ending);
  }

  shouldHandleAction(type: ItemType) {
    this.open(type);
    this.analyticsManager.trackPress(ScreenName.userSettings, BUTTONS[type]);
  }

  private open(type: ItemType) {
    const { presenter, router } = this;
    const { logoutQuestion, removeAccountQuestion } = UserSettingsLocalization;
    const { termsAndConditionsUrl, privacyPolicyUrl, contactEmail } = Configuration.instance;
    switch (type) {
      case ItemType.pushNotifications:
        return router.navigateToPushNotificationSettings();
      case ItemType.blockedUsers:
        return router.navigateToBlockedUsers();
      case ItemType.termsAndConditions:
        return router.openUrl(termsAndConditionsUrl);
      case ItemType.privacyPolicy:
        return router.openUrl(privacyPolicyUrl);
      case ItemType.share:
        return router.share(invitation());
      case ItemType.report: {
        const { cancelTitle } = ApplicationLocalization.instance;
        return router.email(presenter.reportProblemSubject(), cancelTitle, contactEmail);
      }
      case ItemType.logout:
        return this.askToEnd(EndingType.logout, logoutQuestion);
      case ItemType.removeAccount: {
        const question = { ...removeAccountQuestion, isDestructive: true };
        return this.askToEnd(EndingType.removeAccount, question);
      }
    }
  }

  /** Who is being logged out isn't asked any more: a "yes" would change nothing. */
  private askToEnd(type: SessionManager.EndingType, question: Question) {
    if (this.sessionManager.ending) return;
    askToConfirm(this.router, question, () => this.followEnding(this.sessionManager.end(type)));
  }

  private followEnding({ type, result }: SessionManager.Ending) {
    const row = ENDING_ROWS[type];
    void this.work.do(
      () => result,
      (isLoading) => this.presenter.presentLoading(row, isLoading),
    );
  }
}
