import { Configuration } from '@/core/Configuration';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { SceneInteractor } from '@/scenes/shared/SceneInteractor';
import { Work } from '@/scenes/shared/Work';

/** Signs somebody in, or whatever the form is about, one try at a time. */
export abstract class SignInInteractor<
  Presenter,
  Router extends SceneRouter = SceneRouter,
> extends SceneInteractor<Presenter, Router> {
  protected readonly work = new Work(this.router);

  shouldNavigateToTermsAndConditions() {
    this.router.openUrl(Configuration.instance.termsAndConditionsUrl);
  }

  shouldNavigateToPrivacyPolicy() {
    this.router.openUrl(Configuration.instance.privacyPolicyUrl);
  }
}
