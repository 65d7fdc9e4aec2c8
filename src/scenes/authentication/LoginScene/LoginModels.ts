import { emailField, type FormField, passwordField } from '../shared/FormField';
import { fieldTexts } from '../shared/fieldTexts';
import { FormModel } from '../shared/FormModel';
import { LoginLocalization } from './LoginLocalization';

export namespace LoginModels {
  export type Field = 'email' | 'password';

  export const fields: readonly FormField<Field>[] = [
    emailField(fieldTexts('Login.scene.email')),
    passwordField(fieldTexts('Login.scene.password')),
  ];

  export class Model extends FormModel<Field> {
    constructor() {
      super(fields, LoginLocalization.instance.loginTitle);
    }
  }
}
