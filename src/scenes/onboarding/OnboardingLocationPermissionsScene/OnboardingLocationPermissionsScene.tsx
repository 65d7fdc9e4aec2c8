import { SceneTag } from '@/core/SceneTag';
import { PermissionsScene } from '../shared/PermissionsScene';
import { OnboardingLocationPermissionsInteractor } from './OnboardingLocationPermissionsInteractor';
import { OnboardingLocationPermissionsLocalization } from './OnboardingLocationPermissionsLocalization';
import { OnboardingLocationPermissionsPresenter } from './OnboardingLocationPermissionsPresenter';
import { OnboardingLocationPermissionsRouter } from './OnboardingLocationPermissionsRouter';
import { OnboardingLocationPermissionsStyle } from './OnboardingLocationPermissionsStyle';

export class OnboardingLocationPermissionsScene extends PermissionsScene<SceneTag.OnboardingLocationPermissionsScene> {
  static readonly TAG = SceneTag.OnboardingLocationPermissionsScene;

  protected readonly texts = OnboardingLocationPermissionsLocalization.instance;
  protected readonly style = OnboardingLocationPermissionsStyle.instance;
  protected readonly interactor = new OnboardingLocationPermissionsInteractor(
    new OnboardingLocationPermissionsPresenter(this.props.model),
    new OnboardingLocationPermissionsRouter(this),
  );
}
