import { SignInFormStyle } from '../shared/SignInFormStyle';

export class RegisterStyle extends SignInFormStyle {
  static readonly instance = new RegisterStyle();
}
