import { RemoteNotificationsManager } from '@/core/managers/RemoteNotificationsManager';
import type { SceneRouter } from '@/navigation/SceneRouter';
import type { PermissionsScene } from '../shared/PermissionsScene';
import type { OnboardingNotificationPermissionsPresenter } from './OnboardingNotificationPermissionsPresenter';

/** Asks for the permission where it isn't given, and goes on whatever the answer is. */
export class OnboardingNotificationPermissionsInteractor implements PermissionsScene.Interactor {
  private readonly remoteNotificationsManager = new RemoteNotificationsManager();
  private shouldRequestPermissions = false;
  private isRequesting = false;

  constructor(
    private readonly presenter: OnboardingNotificationPermissionsPresenter,
    private readonly router: SceneRouter,
  ) {}

  async shouldFetchPermissions() {
    const settings = await this.remoteNotificationsManager.getNotificationSettings();
    this.shouldRequestPermissions = settings !== 'authorized';
    if (settings === 'notDetermined') this.presenter.presentRequestButton();
    else this.presenter.presentContinueButton();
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
    this.router.navigateToOnboardingLocationPermissions();
  }
}
