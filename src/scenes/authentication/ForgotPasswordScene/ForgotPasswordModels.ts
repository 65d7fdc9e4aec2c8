import { emailField, type FormField } from '../shared/FormField';
import { FormModel } from '../shared/FormModel';
import { ForgotPasswordLocalization } from './ForgotPasswordLocalization';

export namespace ForgotPasswordModels {
  export const fields: readonly FormField<'email'>[] = [
    { ...emailField(ForgotPasswordLocalization.fields.email), returnKeyType: 'send' },
  ];

  export class Model extends FormModel<'email'> {
    constructor() {
      super(fields, ForgotPasswordLocalization.instance.sendResetLinkTitle);
    }
  }
}
