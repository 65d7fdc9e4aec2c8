import { RemoteNotificationsManager } from '@/core/managers/RemoteNotificationsManager';
import type { SceneRouter } from '@/navigation/SceneRouter';
import type { PermissionsScene } from '../shared/PermissionsScene';
import type { OnboardingNotificationPermissionsPresenter } from './OnboardingNotificationPermissionsPresenter';

/** Asks for the permission where it isn't given, and goes on whatever the answer is. */
export class OnboardingNotificationPermissionsInteractor
  implements PermissionsScene.Interactor, RemoteNotificationsManager.Delegate
{
  private readonly remoteNotificationsManager = new RemoteNotificationsManager(this);
  private shouldRequestPermissions = false;
  private isRequesting = false;

  constructor(
    private readonly presenter: OnboardingNotificationPermissionsPresenter,
    private readonly router: SceneRouter,
  ) {}

  shouldFetchPermissions() {
    void this.remoteNotificationsManager.getNotificationSettings();
  }

  remoteNotificationsManagerLogicDidGetAuthorizedNotificationSettings() {
    this.presenter.presentContinueButton();
  }

  remoteNotificationsManagerLogicDidGetDeniedNotificationSettings() {
    this.shouldRequestPermissions = true;
    this.presenter.presentContinueButton();
  }

  remoteNotificationsManagerLogicDidGetNotDeterminedNotificationSettings() {
    this.shouldRequestPermissions = true;
    this.presenter.presentRequestButton();
  }

  shouldContinue() {
    if (this.shouldRequestPermissions) void this.requestPermissions();
    else this.router.navigateToOnboardingLocationPermissions();
  }

  /** Android refuses a second request at once, which would lead on before the user has answered. */
  private async requestPermissions() {
    if (this.isRequesting) return;
    this.isRequesting = true;
    await this.remoteNotificationsManager.requestAuthorization();
    this.isRequesting = false;
  }

  remoteNotificationsManagerLogicSuccessDidRequestAuthorization() {
    this.router.navigateToOnboardingLocationPermissions();
  }

  remoteNotificationsManagerLogicFailureDidRequestAuthorization() {
    this.router.navigateToOnboardingLocationPermissions();
  }
}
