import { REFRESH_PERIOD, RepeatingTimer } from '@/scenes/shared/RepeatingTimer';
import { SceneInteractor } from '@/scenes/shared/SceneInteractor';
import { HeldList } from './HeldList';
import type { ListPresenter } from './ListPresenter';
import type { ListSource } from './ListSource';

/** The logic of a screen with a list, or with several, of which one shows at a time. */
export abstract class ListInteractor<
  Item extends HeldList.Item,
  Presenter extends ListPresenter<Item> = ListPresenter<Item>,
>
  extends SceneInteractor<Presenter>
  implements HeldList.Owner<Item>
{
  private heldLists: ListInteractor.Lists<Item> | undefined;
  private readonly openingDate = new Date();
  private readonly refreshTimer = new RepeatingTimer(
    REFRESH_PERIOD,
    () => this.refreshItems(),
    this.lifetime,
  );
  private selectedIndex = 0;

  /** In the order of their tabs. They are made when they are first needed. */
  protected abstract newLists(): ListInteractor.Lists<Item>;

  protected get lists(): ListInteractor.Lists<Item> {
    this.heldLists ??= this.newLists();
    return this.heldLists;
  }

  protected get shownList(): HeldList<Item> {
    return this.lists[this.selectedIndex] ?? this.lists[0];
  }

  protected find(id: string | undefined): Item | undefined {
    return this.shownList.items.find(({ uuid }) => uuid === id);
  }

  protected hold(source: ListSource<Item>, limit: number): HeldList<Item> {
    return new HeldList(source, this, { limit, date: this.openingDate }, this.lifetime);
  }

  override shouldSetupScene() {
    this.shouldFetchPage();
    for (const list of this.lists) list.open();
    this.refreshTimer.start();
  }

  shouldFetchPage() {
    this.shownList.fetchPage();
  }

  /** Whether another tab is selected now. */
  shouldSelectTab(index: number): boolean {
    if (index === this.selectedIndex) return false;
    this.selectedIndex = index;
    this.presenter.presentSelectedTab(index);
    // They may have changed while they were out of sight.
    this.refreshItems();
    this.presenter.presentList(this.shownList);
    if (this.shownList.isBlank()) this.shouldFetchPage();
    return true;
  }

  private refreshItems() {
    this.presenter.presentUpdatedItems(this.shownList.items);
  }

  listDidChange(list: HeldList<Item>) {
    if (list === this.shownList) this.presenter.presentList(list);
  }

  listDidUpdateItems(list: HeldList<Item>, items: readonly Item[]) {
    if (list === this.shownList) this.presenter.presentUpdatedItems(items);
  }
}

export namespace ListInteractor {
  export type Lists<Item extends HeldList.Item> = readonly [HeldList<Item>, ...HeldList<Item>[]];
}
