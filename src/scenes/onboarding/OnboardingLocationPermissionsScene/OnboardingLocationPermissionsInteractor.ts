import { EventManager } from '@/core/EventManager';
import { LocationManager } from '@/core/managers/LocationManager';
import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import { SceneInteractor } from '@/scenes/shared/SceneInteractor';
import type { PermissionsPresenter } from '../shared/PermissionsPresenter';
import { OnboardingLocationPermissionsLocalization } from './OnboardingLocationPermissionsLocalization';

export class OnboardingLocationPermissionsInteractor extends SceneInteractor<PermissionsPresenter> {
  /** Whoever asks for the position asks for the permission, too. Neither answer matters here. */
  override shouldSetupScene() {
    this.presenter.presentButton(OnboardingLocationPermissionsLocalization.instance.continueTitle);
    new LocationManager().fetchUserLocation().catch(() => {});
  }

  shouldContinue() {
    void new UserDefaultsManager().saveOnboardingPermissionsCompletion(true);
    EventManager.instance.sendOnboardingPermissionsCompleteEvent();
  }
}
