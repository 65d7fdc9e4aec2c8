import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { SearchInputTextField } from '@/ui/kit/fields/SearchInputTextField';

/** What a search screen shows. */
export class SearchModel<Item> extends ListPresenter.Model<Item> {
  readonly searchInput = new SearchInputTextField.Model();

  constructor(placeholder: string) {
    super();
    this.listView.keyboardDismissMode = 'on-drag';
    Object.assign(this.searchInput, {
      placeholder,
      autoFocus: true,
      autoCapitalize: 'none',
      autoCorrect: false,
      spellCheck: false,
      returnKeyType: 'search',
    } satisfies Partial<SearchInputTextField.Model>);
  }
}
