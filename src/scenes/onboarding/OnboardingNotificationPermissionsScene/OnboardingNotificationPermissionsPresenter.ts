import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { PermissionsPresenter } from '../shared/PermissionsPresenter';
import { OnboardingNotificationPermissionsLocalization } from './OnboardingNotificationPermissionsLocalization';

export class OnboardingNotificationPermissionsPresenter extends PermissionsPresenter {
  protected readonly continueTitle =
    OnboardingNotificationPermissionsLocalization.instance.continueTitle;

  presentRequestButton() {
    this.presentButton(ApplicationLocalization.instance.requestTitle);
  }
}
