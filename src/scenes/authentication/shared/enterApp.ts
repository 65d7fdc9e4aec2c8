import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import { User } from '@/data/models/User';

interface Router {
  navigateToMain(): void;
  navigateToOnboardingNotificationPermissions(): void;
}

/** Who has signed in goes on to the app, by way of the permissions that no device is asked twice. */
export function enterApp(user: User, router: Router) {
  User.currentUser = user;
  const askForPermissions = () => router.navigateToOnboardingNotificationPermissions();
  const preferences = new UserDefaultsManager({
    successDidFetchOnboardingPermissionsCompletion: (isComplete) =>
      isComplete ? router.navigateToMain() : askForPermissions(),
    failureDidFetchOnboardingPermissionsCompletion: askForPermissions,
  });
  void preferences.fetchOnboardingPermissionsCompletion();
}
