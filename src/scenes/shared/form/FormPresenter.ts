import { Keyboard } from 'react-native';
import { redraw } from '@/ui/kit/base/redraw';
import type { FormModel } from './FormModel';

export class FormPresenter<Details extends object> {
  constructor(private readonly model: FormModel<Details>) {}

  presentDetails(details: Details) {
    redraw(this.model.rows, { details });
  }

  presentLoading(isLoading: boolean) {
    redraw(this.model.rows, { isLoading });
  }

  /** What is missing stands above the button. */
  presentSaveState(isDisabled: boolean, missingText: string | undefined) {
    const hasError = missingText !== undefined;
    redraw(this.model.saveButton, { isDisabled, hasError, error: missingText });
  }

  presentSaving(isSaving: boolean) {
    if (isSaving) Keyboard.dismiss();
    redraw(this.model.rows, { isSaving });
    redraw(this.model.saveButton, { isLoading: isSaving });
  }
}
