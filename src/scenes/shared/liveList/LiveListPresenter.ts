import type { TabView } from '@/ui/kit/buttons/TabView';
import type { FlatListView } from '@/ui/kit/lists/FlatListView';
import type { HeldList } from './HeldList';

/** Shows a list's items, each in a row of its own, and below them how far the list has got. */
export abstract class LiveListPresenter<
  Item extends HeldList.Item,
  Cell extends LiveListPresenter.Cell = LiveListPresenter.Cell,
> {
  protected abstract readonly noMoreItemsText: string;
  /** Whether the screen has a view of its own for a list without items. */
  protected readonly hasEmptyState: boolean = false;
  /** Their views hold them: what is out of sight takes no room in a long list. */
  private readonly cells = new WeakMap<Item, WeakRef<Cell>>();

  constructor(protected readonly model: LiveListPresenter.Model<Item>) {}

  protected abstract newCell(item: Item): Cell;

  /** The model of the item's row: made when the row is first drawn. */
  cell(item: Item): Cell {
    const known = this.cells.get(item)?.deref();
    if (known) return known;
    const cell = this.newCell(item);
    this.cells.set(item, new WeakRef(cell));
    return cell;
  }

  presentList(list: HeldList<Item>) {
    const { listView } = this.model;
    const { isFetching, isAtEnd, error } = list;
    const items = list.visibleItems();
    Object.assign(listView, {
      displayedItems: items,
      isLoading: isFetching,
      noMoreItems: isAtEnd,
      noMoreItemsText: this.noMoreItemsText,
      hasError: error !== undefined,
      errorText: error?.localizedMessage(),
      showEmptyState: this.hasEmptyState && isAtEnd && items.length === 0,
    });
    listView.viewInterface?.reload();
  }

  presentSelectedTab(index: number) {
    const { tabView } = this.model;
    if (!tabView) return;
    tabView.selectedAction = index;
    tabView.viewInterface?.reload();
  }

  /** Redraws the rows in view, each by itself. The others are made anew when they come into view. */
  presentUpdatedItems(items: readonly Item[]) {
    for (const item of items) {
      const cell = this.cells.get(item)?.deref();
      if (cell?.cellInterface) {
        cell.updateWith(this.newCell(item));
        cell.cellInterface.reload();
      } else {
        this.cells.delete(item);
      }
    }
  }
}

export namespace LiveListPresenter {
  export interface Model<Item> {
    listView: FlatListView.Model<Item>;
    /** For a screen with several lists. */
    tabView?: TabView.Model;
  }

  /** What the models of all cells have in common. */
  export interface Cell {
    cellInterface?: { reload(): void };
    updateWith(other: this | undefined): void;
  }
}
