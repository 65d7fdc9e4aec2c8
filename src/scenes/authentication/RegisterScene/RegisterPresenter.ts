import { SignInFormPresenter } from '../shared/SignInFormPresenter';
import type { RegisterModels } from './RegisterModels';

export class RegisterPresenter extends SignInFormPresenter<RegisterModels.Field> {}
