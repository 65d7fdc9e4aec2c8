import { SceneTag } from '@/core/SceneTag';
import { SceneRouter } from '@/navigation/SceneRouter';
import { PermissionsScene } from '../shared/PermissionsScene';
import { OnboardingNotificationPermissionsInteractor } from './OnboardingNotificationPermissionsInteractor';
import { OnboardingNotificationPermissionsLocalization } from './OnboardingNotificationPermissionsLocalization';
import { OnboardingNotificationPermissionsPresenter } from './OnboardingNotificationPermissionsPresenter';
import { OnboardingNotificationPermissionsStyle } from './OnboardingNotificationPermissionsStyle';

export class OnboardingNotificationPermissionsScene extends PermissionsScene<SceneTag.OnboardingNotificationPermissionsScene> {
  static readonly TAG = SceneTag.OnboardingNotificationPermissionsScene;

  protected readonly texts = OnboardingNotificationPermissionsLocalization.instance;
  protected readonly style = OnboardingNotificationPermissionsStyle.instance;
  protected readonly interactor = new OnboardingNotificationPermissionsInteractor(
    new OnboardingNotificationPermissionsPresenter(this.props.model),
    new SceneRouter(this),
  );
}
