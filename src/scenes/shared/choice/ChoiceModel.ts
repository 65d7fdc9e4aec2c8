import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { SearchInputTextField } from '@/ui/kit/fields/SearchInputTextField';
import { FlatListView } from '@/ui/kit/lists/FlatListView';

/** What a selection screen shows. */
export class ChoiceModel<Item> {
  readonly searchInput = new SearchInputTextField.Model();
  readonly listView = Object.assign(new FlatListView.Model<Item>(), {
    keyboardDismissMode: 'on-drag',
  } as const);
  readonly chooseButton = Object.assign(new PrimaryLargeButton.Model(), {
    title: ApplicationLocalization.instance.chooseTitle,
    isDisabled: true,
  });
  selectedIds: ReadonlySet<string | undefined> = new Set();
  /** Stands out in the rows. */
  searchedText = '';

  constructor(search: ChoiceModel.Search) {
    const settings = { returnKeyType: 'search', autoCorrect: false, spellCheck: false } as const;
    Object.assign(this.searchInput, settings, search);
  }
}

export namespace ChoiceModel {
  export type Search = Pick<
    SearchInputTextField.Model,
    'placeholder' | 'autoCapitalize' | 'autoFocus'
  >;
}
