import type { HeldList } from '@/scenes/shared/list/HeldList';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';

export abstract class SearchPresenter<
  Item extends HeldList.Item,
  Cell extends ListPresenter.Cell = ListPresenter.Cell,
> extends ListPresenter<Item, Cell> {
  /** Stands out in the rows. */
  protected searchedText = '';

  presentSearchedText(text: string) {
    this.searchedText = text;
  }
}
