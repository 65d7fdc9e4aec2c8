import { SceneTag } from '@/core/SceneTag';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { PermissionsScene } from '../shared/PermissionsScene';
import { OnboardingLocationPermissionsInteractor } from './OnboardingLocationPermissionsInteractor';
import { OnboardingLocationPermissionsLocalization } from './OnboardingLocationPermissionsLocalization';

const { title, description } = OnboardingLocationPermissionsLocalization.instance;

export class OnboardingLocationPermissionsScene extends PermissionsScene<SceneTag.OnboardingLocationPermissionsScene> {
  static readonly TAG = SceneTag.OnboardingLocationPermissionsScene;

  protected readonly page = {
    image: ApplicationStyle.images.onboardingLocationPermissionsImage,
    title,
    description,
  };
  protected readonly interactor = new OnboardingLocationPermissionsInteractor(
    this.presenter,
    this.router,
  );
}
