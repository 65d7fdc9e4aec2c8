import { OperationError } from '@/core/OperationError';
import type { User } from '@/data/models/User';
import { SignInWorker } from '../shared/SignInWorker';
import type { RegisterModels } from './RegisterModels';

export class RegisterWorker extends SignInWorker {
  registerUser(details: RegisterModels.UserDetails): Promise<User> {
    const { email, password, firstName, lastName, username } = details;
    return this.takeTurn(async () => {
      const account = await this.makeAccount(email, password);
      return this.createUser(Object.assign(account, { email, firstName, lastName, username }));
    });
  }

  private async makeAccount(email: string, password: string): Promise<User> {
    try {
      return await this.authenticationTask.register({ email, password });
    } catch (error) {
      if (error !== OperationError.authEmailAlreadyInUse) throw error;
      const account = await this.findUnfinishedAccount(email, password);
      if (!account) throw error;
      return account;
    }
  }

  /** An earlier try may have made the account and lost the connection before it got its user. */
  private async findUnfinishedAccount(email: string, password: string): Promise<User | undefined> {
    try {
      const account = await this.authenticationTask.login({ email, password });
      if (!(await this.findUser(account))) return account;
      await this.authenticationTask.logout();
    } catch (error) {
      if (error === OperationError.noInternetConnection) throw error;
    }
    return undefined;
  }
}
