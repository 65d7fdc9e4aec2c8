import { redraw } from '@/ui/kit/base/redraw';
import type { AuthenticationModels } from './AuthenticationModels';

export class AuthenticationPresenter {
  constructor(private readonly model: AuthenticationModels.Model) {}

  presentLoadingState(type: AuthenticationModels.SocialConnectType, isLoading: boolean) {
    redraw(this.model[type], { isLoading });
  }
}
