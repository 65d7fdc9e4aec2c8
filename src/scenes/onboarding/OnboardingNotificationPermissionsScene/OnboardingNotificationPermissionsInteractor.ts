import { RemoteNotificationsManager } from '@/core/managers/RemoteNotificationsManager';
import type { SceneRouter } from '@/navigation/SceneRouter';

/** Asks for the permission where it isn't given, and goes on whatever the answer is. */
export class OnboardingNotificationPermissionsInteractor
  implements RemoteNotificationsManager.Delegate
{
  private readonly remoteNotificationsManager = new RemoteNotificationsManager(this);
  private shouldRequestPermissions = false;

  constructor(
    private readonly displayer: OnboardingNotificationPermissionsInteractor.Displayer,
    private readonly router: SceneRouter,
  ) {}

  shouldFetchPermissions() {
    void this.remoteNotificationsManager.getNotificationSettings();
  }

  remoteNotificationsManagerLogicDidGetAuthorizedNotificationSettings() {
    this.displayer.displayContinueButton();
  }

  remoteNotificationsManagerLogicDidGetDeniedNotificationSettings() {
    this.shouldRequestPermissions = true;
    this.displayer.displayContinueButton();
  }

  remoteNotificationsManagerLogicDidGetNotDeterminedNotificationSettings() {
    this.shouldRequestPermissions = true;
    this.displayer.displayRequestButton();
  }

  shouldContinue() {
    if (this.shouldRequestPermissions) void this.remoteNotificationsManager.requestAuthorization();
    else this.router.navigateToOnboardingLocationPermissions();
  }

  remoteNotificationsManagerLogicSuccessDidRequestAuthorization() {
    this.router.navigateToOnboardingLocationPermissions();
  }

  remoteNotificationsManagerLogicFailureDidRequestAuthorization() {
    this.router.navigateToOnboardingLocationPermissions();
  }
}

export namespace OnboardingNotificationPermissionsInteractor {
  export interface Displayer {
    displayContinueButton(): void;
    displayRequestButton(): void;
  }
}
