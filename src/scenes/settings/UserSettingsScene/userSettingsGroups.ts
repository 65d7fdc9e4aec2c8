import { Configuration } from '@/core/Configuration';
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { SessionManager } from '@/core/managers/SessionManager';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { SceneRouter } from '@/navigation/SceneRouter';
import type { Question } from '@/ui/shared/alerts/askToConfirm';
import { invitation } from '@/ui/shared/presenters/invitation';
import { UserSettingsLocalization } from './UserSettingsLocalization';
import { versions } from './versions';

const { ButtonName } = AnalyticsEvent;
const { EndingType } = SessionManager;
const { logoutQuestion, removeAccountQuestion } = UserSettingsLocalization;
const texts = UserSettingsLocalization.instance;

/** A row leads somewhere, or ends the sign-in once the user has said yes. */
export type UserSettingsRow = { text: string; button: AnalyticsEvent.ButtonName } & (
  | { open(router: SceneRouter): void; ending?: undefined }
  | { ending: SessionManager.EndingType; question: Question }
);

interface Group {
  title: string;
  rows: UserSettingsRow[];
}

export const userSettingsGroups: Group[] = [
  {
    title: texts.notificationsSectionTitle,
    rows: [
      {
        text: texts.pushNotificationsTitle,
        button: ButtonName.cellPushNotifications,
        open: (router) => router.navigateToPushNotificationSettings(),
      },
    ],
  },
  {
    title: texts.privacySecuritySectionTitle,
    rows: [
      {
        text: texts.termsAndConditionsTitle,
        button: ButtonName.cellTermsAndConditions,
        open: (router) => router.openUrl(Configuration.instance.termsAndConditionsUrl),
      },
      {
        text: texts.privacyPolicyTitle,
        button: ButtonName.cellPrivacyPolicy,
        open: (router) => router.openUrl(Configuration.instance.privacyPolicyUrl),
      },
    ],
  },
  {
    title: texts.restrictedContentSectionTitle,
    rows: [
      {
        text: texts.blockedUsersTitle,
        button: ButtonName.cellBlockedUsers,
        open: (router) => router.navigateToBlockedUsers(),
      },
    ],
  },
  {
    title: texts.shareSectionTitle,
    rows: [
      {
        text: texts.shareAppTitle,
        button: ButtonName.cellShareApp,
        open: (router) => router.share(invitation()),
      },
    ],
  },
  {
    title: texts.reportSectionTitle,
    rows: [
      {
        text: texts.reportProblemTitle,
        button: ButtonName.cellReportProblem,
        open: (router) =>
          router.email(
            texts.reportProblemSubject(...versions()),
            ApplicationLocalization.instance.cancelTitle,
            Configuration.instance.contactEmail,
          ),
      },
    ],
  },
  {
    title: texts.myAccountSectionTitle,
    rows: [
      {
        text: texts.removeAccountTitle,
        button: ButtonName.cellRemoveAccount,
        ending: EndingType.removeAccount,
        question: { ...removeAccountQuestion, isDestructive: true },
      },
      {
        text: texts.logoutTitle,
        button: ButtonName.cellLogout,
        ending: EndingType.logout,
        question: logoutQuestion,
      },
    ],
  },
];
