import { SignInFormStyle } from '../shared/SignInFormStyle';

export class ForgotPasswordStyle extends SignInFormStyle {
  static readonly instance = new ForgotPasswordStyle();
}
