import { LocationManager } from '@/core/managers/LocationManager';
import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';

export class OnboardingLocationPermissionsWorker extends UserDefaultsManager {
  /** Whoever asks for the position asks for the permission, too. Neither answer matters here. */
  requestPermission() {
    new LocationManager().fetchUserLocation().catch(() => {});
  }
}
