import { redraw } from '@/ui/kit/base/redraw';
import type { TabView } from '@/ui/kit/buttons/TabView';
import { FlatListView } from '@/ui/kit/lists/FlatListView';
import { showsSame } from '../showsSame';
import type { HeldList } from './HeldList';

/** Shows a list's items, each in a row of its own, and below them how far the list has got. */
export abstract class ListPresenter<
  Item extends HeldList.Item,
  Cell extends ListPresenter.Cell = ListPresenter.Cell,
  Model extends ListPresenter.Model<Item> = ListPresenter.Model<Item>,
> {
  /** Absent where the end needs no word. */
  protected abstract readonly noMoreItemsText: string | undefined;
  /** Whether the screen has a view of its own for a list without items. */
  protected readonly hasEmptyState: boolean = true;
  private readonly cells = new WeakMap<Item, Cell>();
  private readonly busyIds = new Set<string | undefined>();

  constructor(protected readonly model: Model) {}

  protected abstract newCell(item: Item): Cell;

  /** The model of the item's row: made when the row is drawn, and kept while it is in view. */
  cell(item: Item): Cell {
    const cell = this.cells.get(item) ?? this.newCell(item);
    this.cells.set(item, cell);
    return cell;
  }

  presentList(list: HeldList<Item>) {
    const { listView } = this.model;
    const { isFetching, isAtEnd, error } = list;
    const items = list.visibleItems();
    this.forgetHiddenCells(items);
    redraw(listView, {
      displayedItems: items,
      isLoading: isFetching,
      noMoreItems: isAtEnd && this.noMoreItemsText !== undefined,
      noMoreItemsText: this.noMoreItemsText,
      hasError: error !== undefined,
      errorText: error?.localizedMessage(),
      showEmptyState: this.hasEmptyState && isAtEnd && items.length === 0,
    });
  }

  /** What is best in the other list stands at its top. */
  presentSelectedTab(index: number) {
    const { listView, tabView } = this.model;
    listView.viewInterface?.scrollToTop();
    if (tabView) redraw(tabView, { selectedAction: index });
  }

  /** Redraws the rows in view that look different now, each by itself. */
  presentUpdatedItems(items: readonly Item[]) {
    this.forgetHiddenCells(items);
    for (const item of items) {
      const cell = this.cells.get(item);
      if (!cell) continue;
      const newCell = this.newCell(item);
      if (showsSame(cell, newCell)) continue;
      cell.updateWith(newCell);
      redraw(cell);
    }
  }

  /** Something is being done with the item: its row can show so, whatever else redraws it. */
  presentBusy(item: Item, isBusy: boolean) {
    if (isBusy) this.busyIds.add(item.uuid);
    else this.busyIds.delete(item.uuid);
    this.presentUpdatedItems([item]);
  }

  protected isBusy({ uuid }: Item): boolean {
    return this.busyIds.has(uuid);
  }

  /** They would be out of date when they come back into view, and take room in a long list. */
  private forgetHiddenCells(items: readonly Item[]) {
    for (const item of items) {
      if (!this.cells.get(item)?.cellInterface) this.cells.delete(item);
    }
  }
}

export namespace ListPresenter {
  export class Model<Item> {
    readonly listView = new FlatListView.Model<Item>();
    /** For a screen with several lists. */
    readonly tabView?: TabView.Model;
  }

  /** What the models of all cells have in common. */
  export interface Cell {
    cellInterface?: { reload(): void };
    updateWith(other: this | undefined): void;
  }
}
