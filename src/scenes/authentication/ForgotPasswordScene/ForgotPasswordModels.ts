import { emailField, type SignInField } from '../shared/signInFields';
import { SignInFormModel } from '../shared/SignInFormModel';
import { ForgotPasswordLocalization } from './ForgotPasswordLocalization';

export namespace ForgotPasswordModels {
  export const fields: readonly SignInField<'email'>[] = [
    { ...emailField(ForgotPasswordLocalization.fields.email), returnKeyType: 'send' },
  ];

  export class Model extends SignInFormModel<'email'> {
    constructor() {
      super(fields, ForgotPasswordLocalization.instance.sendResetLinkTitle);
    }
  }
}
