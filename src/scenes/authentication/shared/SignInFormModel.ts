import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { FormFieldState } from '@/ui/kit/fields/FormFieldModel';
import { PrimaryInputTextField } from '@/ui/kit/fields/PrimaryInputTextField';
import { PrimaryInputTextFieldCell } from '@/ui/kit/fields/PrimaryInputTextFieldCell';
import { PrimarySecureInputTextField } from '@/ui/kit/fields/PrimarySecureInputTextField';
import { PrimarySecureInputTextFieldCell } from '@/ui/kit/fields/PrimarySecureInputTextFieldCell';
import type { SignInField } from './signInFields';

export type SignInFormRow<Name extends string> =
  PrimaryInputTextFieldCell.Model<Name> | PrimarySecureInputTextFieldCell.Model<Name>;

/** What a form shows: a row for each field, and the button that sends them. */
export class SignInFormModel<Name extends string> {
  readonly rows: SignInFormRow<Name>[];
  readonly button: PrimaryLargeButton.Model;

  constructor(fields: readonly SignInField<Name>[], buttonTitle: string) {
    this.rows = fields.map((field, index) => newRow(field, index === fields.length - 1));
    this.button = Object.assign(new PrimaryLargeButton.Model(), {
      title: buttonTitle,
      isDisabled: true,
    });
  }
}

function newRow<Name extends string>(
  field: SignInField<Name>,
  isLast: boolean,
): SignInFormRow<Name> {
  const settings = {
    title: field.texts.title,
    placeholder: field.texts.placeholder,
    keyboardType: field.keyboardType ?? 'default',
    returnKeyType: field.returnKeyType ?? (isLast ? 'done' : 'next'),
    autoCapitalize: field.autoCapitalize ?? 'none',
    autoCorrect: false,
    spellCheck: false,
    maxLength: field.maximumLength,
    // The return key leads on, or does nothing as long as something is missing.
    blurOnSubmit: false,
    checkState: FormFieldState.error,
  } as const;
  return field.isPassword
    ? new PrimarySecureInputTextFieldCell.Model(
        Object.assign(new PrimarySecureInputTextField.Model(), settings),
        field.name,
      )
    : new PrimaryInputTextFieldCell.Model(
        Object.assign(new PrimaryInputTextField.Model(), settings),
        field.name,
      );
}
