import { OperationError } from '@/core/OperationError';
import type { User } from '@/data/models/User';
import { SignInWorker } from '../shared/SignInWorker';
import type { AuthenticationModels } from './AuthenticationModels';

export class AuthenticationWorker extends SignInWorker {
  /** The provider's dialog may stay open for ever, so the turn begins when it has answered. */
  async connectWith(type: AuthenticationModels.SocialConnectType): Promise<User> {
    const { signIns } = SignInWorker;
    let endTurn = () => {};
    const beforeExchange = async () => {
      endTurn = await this.beginTurn();
      // Somebody has signed in another way meanwhile.
      if (SignInWorker.signIns !== signIns) throw OperationError.authUserCancelled;
    };
    try {
      const { user: account, isNew } = await this.connectAccount(type, beforeExchange);
      return await (isNew ? this.createUser(account) : this.fetchUserDetails(account));
    } finally {
      endTurn();
    }
  }

  private connectAccount(
    type: AuthenticationModels.SocialConnectType,
    beforeExchange: () => Promise<void>,
  ) {
    switch (type) {
      case 'facebook':
        return this.authenticationTask.connectWithFacebook(beforeExchange);
      case 'google':
        return this.authenticationTask.connectWithGoogle(beforeExchange);
      case 'apple':
        return this.authenticationTask.connectWithApple(beforeExchange);
    }
  }
}
