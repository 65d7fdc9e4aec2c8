import type { FormTexts } from '@/scenes/shared/form/FormField';
import { enterApp } from '../shared/enterApp';
import { SignInFormInteractor } from '../shared/SignInFormInteractor';
import type { SignInFormPresenter } from '../shared/SignInFormPresenter';
import { LoginModels } from './LoginModels';
import type { LoginRouter } from './LoginRouter';
import { LoginWorker } from './LoginWorker';

export class LoginInteractor extends SignInFormInteractor<
  LoginModels.Field,
  SignInFormPresenter<LoginModels.Field>,
  LoginRouter
> {
  protected readonly fields = LoginModels.fields;
  protected readonly texts = { email: '', password: '' };
  private readonly worker = new LoginWorker();

  protected async send({ email, password }: FormTexts<LoginModels.Field>) {
    const user = await this.worker.loginUser(email, password);
    return () => void enterApp(user, this.router);
  }
}
