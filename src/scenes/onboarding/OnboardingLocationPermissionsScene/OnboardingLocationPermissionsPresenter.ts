import { PermissionsPresenter } from '../shared/PermissionsPresenter';
import { OnboardingLocationPermissionsLocalization } from './OnboardingLocationPermissionsLocalization';

export class OnboardingLocationPermissionsPresenter extends PermissionsPresenter {
  protected readonly continueTitle =
    OnboardingLocationPermissionsLocalization.instance.continueTitle;
}
