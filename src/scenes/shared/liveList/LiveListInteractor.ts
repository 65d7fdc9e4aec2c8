import type { SceneRouter } from '@/navigation/SceneRouter';
import { RepeatingTimer } from '@/scenes/shared/RepeatingTimer';
import { HeldList } from './HeldList';
import type { LiveListPresenter } from './LiveListPresenter';
import type { LiveSource } from './LiveSource';

/** So often "5 minutes ago" and the like are put right. */
const REFRESH_PERIOD = 60_000;

/** The logic of a screen with a live list, or with several, of which one shows at a time. */
export abstract class LiveListInteractor<
  Item extends HeldList.Item,
  Presenter extends LiveListPresenter<Item> = LiveListPresenter<Item>,
> implements HeldList.Owner<Item> {
  /** In the order of their tabs. */
  protected abstract readonly lists: readonly [HeldList<Item>, ...HeldList<Item>[]];
  private readonly openingDate = new Date();
  private readonly refreshTimer = new RepeatingTimer(REFRESH_PERIOD, () => this.refreshItems());
  private selectedIndex = 0;

  constructor(
    protected readonly presenter: Presenter,
    protected readonly router: SceneRouter,
  ) {}

  abstract updateItem(item: Item, source: Item): void;

  protected get shownList(): HeldList<Item> {
    return this.lists[this.selectedIndex] ?? this.lists[0];
  }

  protected hold(source: LiveSource<Item>, limit: number): HeldList<Item> {
    return new HeldList(source, this, { limit, date: this.openingDate });
  }

  shouldSetupScene() {
    for (const list of this.lists) list.open();
    this.refreshTimer.start();
    this.shouldFetchPage();
  }

  shouldEndScene() {
    for (const list of this.lists) list.close();
    this.refreshTimer.stop();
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
    if (this.shownList.pageCount === 0) this.shouldFetchPage();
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
