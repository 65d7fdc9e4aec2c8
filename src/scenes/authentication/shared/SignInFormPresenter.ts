import { Keyboard } from 'react-native';
import { FormFieldState } from '@/ui/kit/fields/FormFieldModel';
import { PrimarySecureInputTextFieldCell } from '@/ui/kit/fields/PrimarySecureInputTextFieldCell';
import type { SignInFormModel } from './SignInFormModel';

/** Shows what becomes of a form, each time in the one row concerned. */
export class SignInFormPresenter<Name extends string> {
  constructor(private readonly model: SignInFormModel<Name>) {}

  /** Without an error the text will do. */
  presentUpdateText(name: Name, text: string, error: string | undefined) {
    const row = this.row(name);
    if (!row) return;
    const state = error === undefined ? FormFieldState.normal : FormFieldState.error;
    Object.assign(row.textField, { text, error, state, checkState: state });
    row.cellInterface?.reload();
  }

  /** Shows a password, or hides it again. */
  presentUpdateToggle(name: Name) {
    const row = this.row(name);
    if (!(row instanceof PrimarySecureInputTextFieldCell.Model)) return;
    row.textField.secureTextEntry = !row.textField.secureTextEntry;
    row.cellInterface?.reload();
  }

  presentUpdateState(isDisabled: boolean) {
    this.model.button.isDisabled = isDisabled;
    this.model.button.viewInterface?.reload();
  }

  presentUpdateLoading(isLoading: boolean) {
    this.model.button.isLoading = isLoading;
    this.model.button.viewInterface?.reload();
  }

  presentFocusKeyboard(name: Name) {
    this.row(name)?.cellInterface?.focusKeyboard();
  }

  presentDismissKeyboard() {
    Keyboard.dismiss();
  }

  private row(name: Name) {
    return this.model.rows.find(({ type }) => type === name);
  }
}
