import type { User } from '@/data/models/User';
import { SignInWorker } from '../shared/SignInWorker';

export class LoginWorker extends SignInWorker {
  loginUser(email: string, password: string): Promise<User> {
    return this.takeTurn(async () => {
      const account = await this.authenticationTask.login({ email, password });
      return this.fetchUserDetails(Object.assign(account, { email }));
    });
  }
}
