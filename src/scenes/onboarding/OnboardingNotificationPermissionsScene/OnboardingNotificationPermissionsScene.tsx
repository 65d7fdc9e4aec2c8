import { SceneTag } from '@/core/SceneTag';
import { PermissionsScene } from '../shared/PermissionsScene';
import { OnboardingNotificationPermissionsInteractor } from './OnboardingNotificationPermissionsInteractor';
import { OnboardingNotificationPermissionsLocalization } from './OnboardingNotificationPermissionsLocalization';
import { OnboardingNotificationPermissionsModels } from './OnboardingNotificationPermissionsModels';
import { OnboardingNotificationPermissionsPresenter } from './OnboardingNotificationPermissionsPresenter';
import { OnboardingNotificationPermissionsRouter } from './OnboardingNotificationPermissionsRouter';
import { OnboardingNotificationPermissionsStyle } from './OnboardingNotificationPermissionsStyle';

export class OnboardingNotificationPermissionsScene extends PermissionsScene<SceneTag.OnboardingNotificationPermissionsScene> {
  static readonly TAG = SceneTag.OnboardingNotificationPermissionsScene;
  static readonly Model = OnboardingNotificationPermissionsModels.Model;

  protected readonly texts = OnboardingNotificationPermissionsLocalization.instance;
  protected readonly style = OnboardingNotificationPermissionsStyle.instance;
  protected readonly interactor = new OnboardingNotificationPermissionsInteractor(
    new OnboardingNotificationPermissionsPresenter(this.props.model),
    new OnboardingNotificationPermissionsRouter(this),
  );
}
