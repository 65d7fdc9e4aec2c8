import { EventManager } from '@/core/EventManager';
import { LocationManager } from '@/core/managers/LocationManager';
import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';

export class OnboardingLocationPermissionsInteractor {
  private readonly userDefaultsManager = new UserDefaultsManager();

  /** Whoever asks for the position asks for the permission, too. Neither answer matters here. */
  shouldFetchPermissions() {
    void new LocationManager().fetchUserLocation();
  }

  shouldContinue() {
    void this.userDefaultsManager.saveOnboardingPermissionsCompletion(true);
    EventManager.instance.sendOnboardingPermissionsCompleteEvent();
  }
}
