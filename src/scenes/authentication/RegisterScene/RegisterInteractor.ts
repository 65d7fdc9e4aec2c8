import { User } from '@/data/models/User';
import { SignInFormInteractor } from '../shared/SignInFormInteractor';
import { RegisterModels } from './RegisterModels';
import { RegisterWorker } from './RegisterWorker';

export class RegisterInteractor extends SignInFormInteractor<RegisterModels.Field> {
  protected readonly fields = RegisterModels.fields;
  protected readonly texts = {
    firstName: '',
    lastName: '',
    email: '',
    username: '',
    password: '',
    confirmPassword: '',
  };
  private readonly worker = new RegisterWorker();

  /** The confirmation has to follow the password. */
  override shouldUpdateText(name: RegisterModels.Field, text: string) {
    super.shouldUpdateText(name, text);
    if (name === 'password') this.checkText('confirmPassword');
  }

  /** A new user is asked for the permissions, whoever has used the device before. */
  protected async send(details: RegisterModels.UserDetails) {
    const user = await this.worker.registerUser(details);
    return () => {
      // One more tap on the way out would find the address in use, and sign the user out.
      this.lifetime.end();
      User.currentUser = user;
      this.router.navigateToOnboardingNotificationPermissions();
    };
  }
}
