import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import { User } from '@/data/models/User';
import type { SceneRouter } from '@/navigation/SceneRouter';

/** Who has signed in goes on to the app, by way of the permissions that no device is asked twice. */
export function enterApp(user: User, router: SceneRouter, sendSignInEvent: () => void) {
  User.currentUser = user;
  const askForPermissions = () => router.navigateToOnboardingNotificationPermissions();
  const preferences = new UserDefaultsManager({
    successDidFetchOnboardingPermissionsCompletion: (isComplete) =>
      isComplete ? sendSignInEvent() : askForPermissions(),
    failureDidFetchOnboardingPermissionsCompletion: askForPermissions,
  });
  void preferences.fetchOnboardingPermissionsCompletion();
}
