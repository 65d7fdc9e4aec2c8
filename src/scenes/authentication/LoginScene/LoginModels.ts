import { emailField, type FormField, passwordField } from '../shared/FormField';
import { FormModel } from '../shared/FormModel';
import { LoginLocalization } from './LoginLocalization';

const texts = LoginLocalization.fields;

export namespace LoginModels {
  export type Field = 'email' | 'password';

  export const fields: readonly FormField<Field>[] = [
    emailField(texts.email),
    passwordField(texts.password),
  ];

  export class Model extends FormModel<Field> {
    constructor() {
      super(fields, LoginLocalization.instance.loginTitle);
    }
  }
}
