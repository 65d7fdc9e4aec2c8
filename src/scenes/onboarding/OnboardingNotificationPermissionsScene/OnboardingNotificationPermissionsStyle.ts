import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';

export class OnboardingNotificationPermissionsStyle {
  static readonly instance = new OnboardingNotificationPermissionsStyle();

  readonly image = ApplicationStyle.images.onboardingNotificationPermissionsImage;
}
