import { localizedTexts } from '@/localization/localizedTexts';

export class OnboardingLocationPermissionsLocalization {
  static readonly instance = localizedTexts({
    title: 'Onboarding.location.permissions.scene.title',
    description: 'Onboarding.location.permissions.scene.description',
    continueTitle: 'Onboarding.location.permissions.scene.continue.title',
  });
}
