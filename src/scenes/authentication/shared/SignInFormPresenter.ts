import { Keyboard } from 'react-native';
import { redraw } from '@/ui/kit/base/redraw';
import type { SignInFormModel } from './SignInFormModel';

/** Shows what becomes of a form, each time in the one row concerned. */
export class SignInFormPresenter<Name extends string> {
  constructor(private readonly model: SignInFormModel<Name>) {}

  /** Without an error the text will do. */
  presentUpdateText(name: Name, text: string, error: string | undefined) {
    const row = this.model.rows.get(name);
    if (row) redraw(row, { text, error, isAccepted: error === undefined });
  }

  presentUpdateState(isDisabled: boolean) {
    redraw(this.model.button, { isDisabled });
  }

  presentUpdateLoading(isLoading: boolean) {
    redraw(this.model.button, { isLoading });
  }

  presentFocusKeyboard(name: Name) {
    this.model.rows.get(name)?.viewInterface?.focus();
  }

  presentDismissKeyboard() {
    Keyboard.dismiss();
  }
}
