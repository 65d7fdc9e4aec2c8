import { SessionManager } from '@/core/managers/SessionManager';
import { OperationError } from '@/core/OperationError';
import type { User } from '@/data/models/User';
import { SignInWorker } from '../shared/SignInWorker';
import type { RegisterModels } from './RegisterModels';

export class RegisterWorker extends SignInWorker {
  /** Their registration goes on, also on a new page that never heard of their user. */
  private readonly newAccountIds = SessionManager.instance.newAccountIds;

  registerUser(details: RegisterModels.UserDetails): Promise<User> {
    const { email, password, firstName, lastName, username } = details;
    const names = { firstName, lastName, username };
    return this.takeTurn(async () => {
      const account = await this.makeAccount(email, password);
      const { uuid: id = '' } = account;
      const user = this.newAccountIds.has(id) ? await this.findUser(account) : undefined;
      this.newAccountIds.add(id);
      if (!user) return this.createUser(Object.assign(account, { email, ...names }));
      // They may have been corrected since.
      await this.userTask.updateUser({ id, ...names });
      return this.introduce(Object.assign(user, names));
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

  /** An earlier try may have made the account and lost the connection before it had its user. */
  private async findUnfinishedAccount(email: string, password: string): Promise<User | undefined> {
    try {
      const account = await this.authenticationTask.login({ email, password });
      const isNew = this.newAccountIds.has(account.uuid ?? '');
      if (isNew || !(await this.findUser(account))) return account;
      await this.authenticationTask.logout();
    } catch (error) {
      if (error === OperationError.noInternetConnection) throw error;
    }
    return undefined;
  }
}
