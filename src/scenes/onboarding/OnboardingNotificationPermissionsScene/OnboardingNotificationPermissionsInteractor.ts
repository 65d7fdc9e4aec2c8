import type { RemoteNotificationsManager } from '@/core/managers/RemoteNotificationsManager';
import type { PermissionsScene } from '../shared/PermissionsScene';
import type { OnboardingNotificationPermissionsPresenter } from './OnboardingNotificationPermissionsPresenter';
import type { OnboardingNotificationPermissionsRouter } from './OnboardingNotificationPermissionsRouter';
import { OnboardingNotificationPermissionsWorker } from './OnboardingNotificationPermissionsWorker';

/** Asks for the permission where it isn't given, and goes on whatever the answer is. */
export class OnboardingNotificationPermissionsInteractor
  implements PermissionsScene.Interactor, RemoteNotificationsManager.Delegate
{
  private readonly worker = new OnboardingNotificationPermissionsWorker(this);
  private shouldRequestPermissions = false;
  private isRequesting = false;

  constructor(
    private readonly presenter: OnboardingNotificationPermissionsPresenter,
    private readonly router: OnboardingNotificationPermissionsRouter,
  ) {}

  shouldFetchPermissions() {
    void this.worker.getNotificationSettings();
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
    await this.worker.requestAuthorization();
    this.isRequesting = false;
  }

  remoteNotificationsManagerLogicSuccessDidRequestAuthorization() {
    this.router.navigateToOnboardingLocationPermissions();
  }

  remoteNotificationsManagerLogicFailureDidRequestAuthorization() {
    this.router.navigateToOnboardingLocationPermissions();
  }
}
