import { ApplicationLimits } from '@/core/ApplicationLimits';
import { hasLengthAtLeast } from '@/core/helpers/textChecks';
import { emailField, type FormField, type FormTexts, passwordField } from '../shared/FormField';
import { fieldTexts } from '../shared/fieldTexts';
import { FormModel } from '../shared/FormModel';
import { RegisterLocalization } from './RegisterLocalization';

const { User: limits } = ApplicationLimits.CharacterCount;

export namespace RegisterModels {
  export type Field =
    'firstName' | 'lastName' | 'email' | 'username' | 'password' | 'confirmPassword';

  export type UserDetails = FormTexts<Field>;

  export const fields: readonly FormField<Field>[] = [
    {
      name: 'firstName',
      texts: fieldTexts('Register.scene.first.name'),
      maximumLength: limits.firstName,
      autoCapitalize: 'words',
    },
    {
      name: 'lastName',
      texts: fieldTexts('Register.scene.last.name'),
      maximumLength: limits.lastName,
      autoCapitalize: 'words',
    },
    emailField(fieldTexts('Register.scene.email')),
    {
      name: 'username',
      texts: fieldTexts('Register.scene.username'),
      maximumLength: limits.username,
    },
    passwordField(fieldTexts('Register.scene.password')),
    {
      name: 'confirmPassword',
      texts: fieldTexts('Register.scene.confirm.password'),
      maximumLength: limits.maximumConfirmPassword,
      isPassword: true,
      accepts: (text, { password }) =>
        hasLengthAtLeast(limits.minimumConfirmPassword, text) && text === password,
    },
  ];

  export class Model extends FormModel<Field> {
    constructor() {
      super(fields, RegisterLocalization.instance.registerTitle);
    }
  }
}
