import { localizedTexts, withValues } from '@/localization/localizedTexts';
import type { Versions } from './versions';

export class UserSettingsLocalization {
  static readonly instance = localizedTexts({
    title: 'User.settings.scene.title',
    notificationsSectionTitle: 'User.settings.scene.notifications.section.title',
    privacySecuritySectionTitle: 'User.settings.scene.privacy.and.security.section.title',
    restrictedContentSectionTitle: 'User.settings.scene.restricted.content.section.title',
    shareSectionTitle: 'User.settings.scene.share.section.title',
    reportSectionTitle: 'User.settings.scene.report.problem.section.title',
    myAccountSectionTitle: 'User.settings.scene.my.account.section.title',
    aboutSectionTitle: 'User.settings.scene.about.section.title',
    pushNotificationsTitle: 'User.settings.scene.push.notifications.title',
    blockedUsersTitle: 'User.settings.scene.blocked.users.title',
    termsAndConditionsTitle: 'User.settings.scene.terms.and.conditions.title',
    privacyPolicyTitle: 'User.settings.scene.privacy.policy.title',
    shareAppTitle: 'User.settings.scene.share.app.title',
    reportProblemTitle: 'User.settings.scene.report.problem.title',
    logoutTitle: 'User.settings.scene.logout.title',
    removeAccountTitle: 'User.settings.scene.remove.account.title',
    aboutVersion: withValues<Versions>('User.settings.scene.about.version.text'),
    reportProblemSubject: withValues<Versions>('User.settings.scene.report.problem.subject.title'),
  });

  static readonly logoutQuestion = localizedTexts({
    title: 'User.settings.scene.logout.confirmation.title',
    message: 'User.settings.scene.logout.confirmation.message.text',
  });

  static readonly removeAccountQuestion = localizedTexts({
    title: 'User.settings.scene.remove.account.confirmation.title',
    message: 'User.settings.scene.remove.account.confirmation.message.text',
  });
}
