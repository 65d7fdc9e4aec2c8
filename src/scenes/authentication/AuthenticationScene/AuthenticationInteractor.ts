import { enterApp } from '../shared/enterApp';
import { SignInInteractor } from '../shared/SignInInteractor';
import type { AuthenticationModels } from './AuthenticationModels';
import type { AuthenticationPresenter } from './AuthenticationPresenter';
import type { AuthenticationRouter } from './AuthenticationRouter';
import { AuthenticationWorker } from './AuthenticationWorker';

export class AuthenticationInteractor extends SignInInteractor<
  AuthenticationPresenter,
  AuthenticationRouter
> {
  private readonly worker = new AuthenticationWorker();

  shouldContinueWith(type: AuthenticationModels.SocialConnectType) {
    void this.work.do(
      async () => {
        const user = await this.worker.connectWith(type);
        return () => void enterApp(user, this.router);
      },
      (isLoading) => this.presenter.presentLoadingState(type, isLoading),
    );
  }
}
