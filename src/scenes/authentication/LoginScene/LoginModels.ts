import { emailField, type SignInField, passwordField } from '../shared/signInFields';
import { SignInFormModel } from '../shared/SignInFormModel';
import { LoginLocalization } from './LoginLocalization';

const texts = LoginLocalization.fields;

export namespace LoginModels {
  export type Field = 'email' | 'password';

  export const fields: readonly SignInField<Field>[] = [
    emailField(texts.email),
    passwordField(texts.password),
  ];

  export class Model extends SignInFormModel<Field> {
    constructor() {
      super(fields, LoginLocalization.instance.loginTitle);
    }
  }
}
