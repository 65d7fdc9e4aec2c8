import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import { User } from '@/data/models/User';

interface Router {
  navigateToMain(): void;
  navigateToOnboardingNotificationPermissions(): void;
}

/** Who has signed in goes on to the app, by way of the permissions that no device is asked twice. */
export async function enterApp(user: User, router: Router): Promise<void> {
  User.currentUser = user;
  const isComplete = await new UserDefaultsManager().fetchOnboardingPermissionsCompletion();
  if (isComplete) router.navigateToMain();
  else router.navigateToOnboardingNotificationPermissions();
}
