import { EventManager } from '@/core/EventManager';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { enterApp } from '../shared/enterApp';
import { SignInInteractor } from '../shared/SignInInteractor';
import type { AuthenticationModels } from './AuthenticationModels';
import { AuthenticationWorker } from './AuthenticationWorker';

export class AuthenticationInteractor extends SignInInteractor {
  private readonly worker = new AuthenticationWorker();

  constructor(
    private readonly displayer: AuthenticationInteractor.Displayer,
    router: SceneRouter,
  ) {
    super(router);
  }

  shouldConnect(type: AuthenticationModels.SocialConnectType) {
    void this.ask(
      async () => {
        const user = await this.worker.connectUser(type);
        const { sendAuthenticationConnectEvent } = EventManager.instance;
        return () => enterApp(user, this.router, sendAuthenticationConnectEvent);
      },
      (isLoading) => this.displayer.displayLoadingState(type, isLoading),
    );
  }
}

export namespace AuthenticationInteractor {
  export interface Displayer {
    displayLoadingState(type: AuthenticationModels.SocialConnectType, isLoading: boolean): void;
  }
}
