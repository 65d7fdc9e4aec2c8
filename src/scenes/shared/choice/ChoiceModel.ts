import { fill } from '@/core/helpers/fill';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { SearchModel } from '../search/SearchModel';

/** What a selection screen shows. */
export class ChoiceModel<Item> extends SearchModel<Item> {
  readonly chooseButton = fill(new PrimaryLargeButton.Model(), {
    title: ApplicationLocalization.instance.chooseTitle,
    isDisabled: true,
  });
}
