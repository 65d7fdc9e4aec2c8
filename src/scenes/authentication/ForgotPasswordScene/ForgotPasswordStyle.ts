import { FormStyle } from '../shared/FormStyle';

export class ForgotPasswordStyle extends FormStyle {
  static readonly instance = new ForgotPasswordStyle();
}
