import { FormStyle } from '../shared/FormStyle';

export class RegisterStyle extends FormStyle {
  static readonly instance = new RegisterStyle();
}
