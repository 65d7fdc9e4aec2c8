import { ApplicationLimits } from '@/core/ApplicationLimits';
import { hasLengthAtLeast } from '@/core/helpers/textChecks';
import type { FormTexts } from '@/scenes/shared/form/FormField';
import { emailField, passwordField, type SignInField } from '../shared/signInFields';
import { SignInFormModel } from '../shared/SignInFormModel';
import { RegisterLocalization } from './RegisterLocalization';

const { User: limits } = ApplicationLimits.CharacterCount;
const texts = RegisterLocalization.fields;

export namespace RegisterModels {
  export type Field =
    'firstName' | 'lastName' | 'email' | 'username' | 'password' | 'confirmPassword';

  export type UserDetails = FormTexts<Field>;

  export const fields: readonly SignInField<Field>[] = [
    {
      name: 'firstName',
      texts: texts.firstName,
      maximumLength: limits.firstName,
      autoCapitalize: 'words',
    },
    {
      name: 'lastName',
      texts: texts.lastName,
      maximumLength: limits.lastName,
      autoCapitalize: 'words',
    },
    emailField(texts.email),
    {
      name: 'username',
      texts: texts.username,
      maximumLength: limits.username,
    },
    passwordField(texts.password),
    {
      name: 'confirmPassword',
      texts: texts.confirmPassword,
      maximumLength: limits.maximumConfirmPassword,
      isPassword: true,
      accepts: (text, { password }) =>
        hasLengthAtLeast(limits.minimumConfirmPassword, text) && text === password,
    },
  ];

  export class Model extends SignInFormModel<Field> {
    constructor() {
      super(fields, RegisterLocalization.instance.registerTitle);
    }
  }
}
