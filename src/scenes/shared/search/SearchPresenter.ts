import type { HeldList } from '@/scenes/shared/list/HeldList';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import type { SearchModel } from './SearchModel';

export abstract class SearchPresenter<
  Item extends HeldList.Item,
  Cell extends ListPresenter.Cell = ListPresenter.Cell,
  Model extends SearchModel<Item> = SearchModel<Item>,
> extends ListPresenter<Item, Cell, Model> {
  /** Stands out in the rows. */
  protected searchedText = '';

  presentSearchedText(text: string) {
    this.searchedText = text;
  }
}
