import { TextInputModel } from './TextInputModel';

export enum FormFieldState {
  error,
  normal,
}

/** What every text field of a form shows beside its input. */
export class FormFieldModel extends TextInputModel {
  title?: string;
  error?: string;
  state = FormFieldState.normal;
  checkState = FormFieldState.normal;
}
