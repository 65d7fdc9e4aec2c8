import { fill } from '@/core/helpers/fill';
import { redraw } from '@/ui/kit/base/redraw';
import type { HeldList } from '../list/HeldList';
import { SearchPresenter } from '../search/SearchPresenter';
import { ChoiceCell } from './ChoiceCell';
import type { ChoiceModel } from './ChoiceModel';

export abstract class ChoicePresenter<
  Item extends HeldList.Item,
  Model extends ChoiceModel<Item> = ChoiceModel<Item>,
> extends SearchPresenter<Item, ChoiceCell.Model, Model> {
  protected override readonly noMoreItemsText: string | undefined = undefined;
  private selectedIds: ReadonlySet<string | undefined> = new Set();

  /** What the row says of an item. */
  protected abstract content(item: Item): Partial<ChoiceCell.Model>;

  protected override newCell(item: Item) {
    const { selectedIds, searchedText } = this;
    return fill(new ChoiceCell.Model(), {
      ...this.content(item),
      id: item.uuid,
      searchedText,
      isSelected: selectedIds.has(item.uuid),
    });
  }

  /** The rows concerned follow with `presentUpdatedItems`. */
  presentSelection(selectedIds: ReadonlySet<string | undefined>) {
    this.selectedIds = selectedIds;
  }

  override presentSearchedText(text: string) {
    super.presentSearchedText(text);
    // Whatever is found begins there.
    this.model.listView.viewInterface?.scrollToTop();
  }

  presentChooseState(isDisabled: boolean) {
    redraw(this.model.chooseButton, { isDisabled });
  }
}
