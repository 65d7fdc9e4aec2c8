import type { PermissionsScene } from '../shared/PermissionsScene';
import type { OnboardingLocationPermissionsPresenter } from './OnboardingLocationPermissionsPresenter';
import type { OnboardingLocationPermissionsRouter } from './OnboardingLocationPermissionsRouter';
import { OnboardingLocationPermissionsWorker } from './OnboardingLocationPermissionsWorker';

export class OnboardingLocationPermissionsInteractor implements PermissionsScene.Interactor {
  private readonly worker = new OnboardingLocationPermissionsWorker();

  constructor(
    private readonly presenter: OnboardingLocationPermissionsPresenter,
    private readonly router: OnboardingLocationPermissionsRouter,
  ) {}

  shouldFetchPermissions() {
    this.presenter.presentContinueButton();
    this.worker.requestPermission();
  }

  shouldContinue() {
    void this.worker.saveOnboardingPermissionsCompletion(true);
    this.router.navigateToMain();
  }
}
