import type { AuthenticationModels } from './AuthenticationModels';

export class AuthenticationPresenter {
  constructor(private readonly model: AuthenticationModels.Model) {}

  presentLoadingState(type: AuthenticationModels.SocialConnectType, isLoading: boolean) {
    const button = this.model[type];
    button.isLoading = isLoading;
    button.viewInterface?.reload();
  }
}
