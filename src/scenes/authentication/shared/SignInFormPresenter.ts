import { Keyboard } from 'react-native';
import type { SignInFormModel } from './SignInFormModel';

/** Shows what becomes of a form, each time in the one row concerned. */
export class SignInFormPresenter<Name extends string> {
  constructor(private readonly model: SignInFormModel<Name>) {}

  /** Without an error the text will do. */
  presentUpdateText(name: Name, text: string, error: string | undefined) {
    const row = this.model.rows.get(name);
    if (!row) return;
    Object.assign(row, { text, error, isAccepted: error === undefined });
    row.viewInterface?.reload();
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
    this.model.rows.get(name)?.viewInterface?.focus();
  }

  presentDismissKeyboard() {
    Keyboard.dismiss();
  }
}
