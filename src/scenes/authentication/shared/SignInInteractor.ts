import { Configuration } from '@/core/Configuration';
import type { SceneRouter } from '@/navigation/SceneRouter';
import type { RoutedScene } from '@/scenes/shared/RoutedScene';
import { Work } from '@/scenes/shared/Work';

/** Signs somebody in, or whatever the form is about, one try at a time. */
export abstract class SignInInteractor<Router extends SceneRouter = SceneRouter>
  implements RoutedScene.Interactor
{
  protected readonly work: Work;

  constructor(protected readonly router: Router) {
    this.work = new Work(router);
  }

  shouldSetupScene() {}

  shouldEndScene() {
    this.work.end();
  }

  shouldNavigateToTermsAndConditions() {
    this.router.openUrl(Configuration.instance.termsAndConditionsUrl);
  }

  shouldNavigateToPrivacyPolicy() {
    this.router.openUrl(Configuration.instance.privacyPolicyUrl);
  }
}
