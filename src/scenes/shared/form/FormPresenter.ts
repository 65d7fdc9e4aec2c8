import { Keyboard } from 'react-native';
import type { FormModel } from './FormModel';

export class FormPresenter<Details extends object> {
  constructor(private readonly model: FormModel<Details>) {}

  presentDetails(details: Details) {
    this.model.rows.details = details;
    this.model.rows.viewInterface?.reload();
  }

  presentLoading(isLoading: boolean) {
    this.model.rows.isLoading = isLoading;
    this.model.rows.viewInterface?.reload();
  }

  /** What is missing stands above the button. */
  presentSaveState(isDisabled: boolean, missingText: string | undefined) {
    const { saveButton } = this.model;
    const hasError = missingText !== undefined;
    Object.assign(saveButton, { isDisabled, hasError, error: missingText });
    saveButton.viewInterface?.reload();
  }

  presentSaving(isSaving: boolean) {
    const { rows, saveButton } = this.model;
    if (isSaving) Keyboard.dismiss();
    rows.isSaving = isSaving;
    rows.viewInterface?.reload();
    saveButton.isLoading = isSaving;
    saveButton.viewInterface?.reload();
  }
}
