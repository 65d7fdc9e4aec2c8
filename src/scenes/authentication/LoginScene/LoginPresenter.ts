import { SignInFormPresenter } from '../shared/SignInFormPresenter';
import type { LoginModels } from './LoginModels';

export class LoginPresenter extends SignInFormPresenter<LoginModels.Field> {}
