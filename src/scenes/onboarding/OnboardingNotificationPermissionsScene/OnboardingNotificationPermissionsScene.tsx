import { SceneTag } from '@/core/SceneTag';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { PermissionsScene } from '../shared/PermissionsScene';
import { OnboardingNotificationPermissionsInteractor } from './OnboardingNotificationPermissionsInteractor';
import { OnboardingNotificationPermissionsLocalization } from './OnboardingNotificationPermissionsLocalization';

const { title, description } = OnboardingNotificationPermissionsLocalization.instance;

export class OnboardingNotificationPermissionsScene extends PermissionsScene<SceneTag.OnboardingNotificationPermissionsScene> {
  static readonly TAG = SceneTag.OnboardingNotificationPermissionsScene;

  protected readonly page = {
    image: ApplicationStyle.images.onboardingNotificationPermissionsImage,
    title,
    description,
  };
  protected readonly interactor = new OnboardingNotificationPermissionsInteractor(
    this.presenter,
    this.router,
  );
}
