import { FormPresenter } from '../shared/FormPresenter';
import type { LoginModels } from './LoginModels';

export class LoginPresenter extends FormPresenter<LoginModels.Field> {}
