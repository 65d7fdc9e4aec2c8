import { fill } from '@/core/helpers/fill';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { PrimaryLargeErrorButton } from '@/ui/kit/buttons/PrimaryLargeErrorButton';
import { FormRowsView } from './FormRowsView';

/** What a form shows: its rows, and the button that saves them. */
export class FormModel<Details extends object> {
  readonly rows = new FormRowsView.Model<Details>();
  readonly saveButton = fill(new PrimaryLargeErrorButton.Model(), {
    title: ApplicationLocalization.instance.saveTitle,
    isDisabled: true,
  });
}
