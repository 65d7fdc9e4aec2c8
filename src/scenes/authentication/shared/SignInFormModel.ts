import { fill } from '@/core/helpers/fill';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { PrimaryInputTextField } from '@/ui/kit/fields/PrimaryInputTextField';
import type { SignInField } from './signInFields';

/** What a form shows: a row for each field, and the button that sends them. */
export class SignInFormModel<Name extends string> {
  readonly rows: ReadonlyMap<Name, PrimaryInputTextField.Model>;
  readonly button: PrimaryLargeButton.Model;

  constructor(fields: readonly SignInField<Name>[], buttonTitle: string) {
    const last = fields.at(-1);
    this.rows = new Map(fields.map((field) => [field.name, newRow(field, field === last)]));
    this.button = fill(new PrimaryLargeButton.Model(), {
      title: buttonTitle,
      isDisabled: true,
    });
  }
}

function newRow(field: SignInField<string>, isLast: boolean): PrimaryInputTextField.Model {
  return fill(new PrimaryInputTextField.Model(), {
    title: field.texts.title,
    placeholder: field.texts.placeholder,
    isPassword: field.isPassword ?? false,
    isAccepted: false,
    keyboardType: field.keyboardType ?? 'default',
    returnKeyType: field.returnKeyType ?? (isLast ? 'done' : 'next'),
    autoCapitalize: field.autoCapitalize ?? 'none',
    autoCorrect: false,
    spellCheck: false,
    maxLength: field.maximumLength,
    // The return key leads on, or does nothing as long as something is missing.
    blurOnSubmit: false,
  });
}
