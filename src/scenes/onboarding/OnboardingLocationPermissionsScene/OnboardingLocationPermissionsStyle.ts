import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';

export class OnboardingLocationPermissionsStyle {
  static readonly instance = new OnboardingLocationPermissionsStyle();

  readonly image = ApplicationStyle.images.onboardingLocationPermissionsImage;
}
