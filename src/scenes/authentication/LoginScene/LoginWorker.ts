import type { User } from '@/data/models/User';
import { SignInWorker } from '../shared/SignInWorker';

export class LoginWorker extends SignInWorker {
  async loginUser(email: string, password: string): Promise<User> {
    const { user: account } = await this.authenticationTask.login({ email, password });
    return this.fetchUserDetails(Object.assign(account, { email }));
  }
}
