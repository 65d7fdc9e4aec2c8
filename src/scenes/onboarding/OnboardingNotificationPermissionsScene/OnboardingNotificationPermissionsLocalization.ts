import { localizedTexts } from '@/localization/localizedTexts';

export class OnboardingNotificationPermissionsLocalization {
  static readonly instance = localizedTexts({
    title: 'Onboarding.notification.permissions.scene.title',
    description: 'Onboarding.notification.permissions.scene.description',
    continueTitle: 'Onboarding.notification.permissions.scene.continue.title',
  });
}
