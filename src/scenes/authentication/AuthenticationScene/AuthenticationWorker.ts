import type { User } from '@/data/models/User';
import { SignInWorker } from '../shared/SignInWorker';
import type { AuthenticationModels } from './AuthenticationModels';

export class AuthenticationWorker extends SignInWorker {
  async connectWith(type: AuthenticationModels.SocialConnectType): Promise<User> {
    await this.waitForTurns();
    const { user: account, isNew } = await this.connectAccount(type);
    return isNew ? this.createUser(account) : this.fetchUserDetails(account);
  }

  private connectAccount(type: AuthenticationModels.SocialConnectType) {
    switch (type) {
      case 'facebook':
        return this.authenticationTask.connectWithFacebook();
      case 'google':
        return this.authenticationTask.connectWithGoogle();
      case 'apple':
        return this.authenticationTask.connectWithApple();
    }
  }
}
