import { RemoteNotificationsManager } from '@/core/managers/RemoteNotificationsManager';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { SceneInteractor } from '@/scenes/shared/SceneInteractor';
import type { PermissionsPresenter } from '../shared/PermissionsPresenter';
import { OnboardingNotificationPermissionsLocalization } from './OnboardingNotificationPermissionsLocalization';

/** Asks for the permission where it isn't given, and goes on whatever the answer is. */
export class OnboardingNotificationPermissionsInteractor extends SceneInteractor<PermissionsPresenter> {
  private readonly remoteNotificationsManager = new RemoteNotificationsManager();
  private shouldRequestPermissions = false;
  private isRequesting = false;

  override shouldSetupScene() {
    void this.fetchPermissions();
  }

  private async fetchPermissions() {
    const settings = await this.remoteNotificationsManager.getNotificationSettings();
    this.shouldRequestPermissions = settings !== 'authorized';
    const { requestTitle } = ApplicationLocalization.instance;
    const { continueTitle } = OnboardingNotificationPermissionsLocalization.instance;
    this.presenter.presentButton(settings === 'notDetermined' ? requestTitle : continueTitle);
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
