import { SelectionType } from '@/core/SelectionType';
import type { Selection } from '@/navigation/RouteParameters';
import type { SceneRouter } from '@/navigation/SceneRouter';
import type { HeldList } from '../list/HeldList';
import { ListInteractor } from '../list/ListInteractor';
import type { ChoicePresenter } from './ChoicePresenter';
import { withToggled } from './withToggled';

/** Lets the user choose one item or several, and answers whoever asked. */
export abstract class ChoiceInteractor<
  Item extends HeldList.Item,
  Presenter extends ChoicePresenter<Item> = ChoicePresenter<Item>,
> extends ListInteractor<Item, Presenter> {
  protected searchedText = '';
  /** A chosen item may no longer be in the list that shows. */
  private readonly knownItems = new Map<string | undefined, Item>();
  private selectedIds: ReadonlySet<string | undefined>;

  constructor(
    presenter: Presenter,
    router: SceneRouter,
    protected readonly question: Selection<Item>,
  ) {
    super(presenter, router);
    this.selectedIds = new Set(question.selectedIds.filter((id) => id !== undefined));
  }

  override shouldSetupScene() {
    this.presenter.presentSelection(this.selectedIds);
    super.shouldSetupScene();
  }

  override listDidChange(list: HeldList<Item>) {
    for (const item of list.items) this.knownItems.set(item.uuid, item);
    super.listDidChange(list);
  }

  shouldUpdateText(text: string) {
    this.searchedText = text;
  }

  /** The search key. */
  shouldSearch() {}

  shouldSelect(id: string | undefined) {
    const before = this.selectedIds;
    this.selectedIds = this.isMultiple() ? withToggled(before, id) : new Set([id]);
    this.presenter.presentSelection(this.selectedIds);
    const changedIds = [id, ...before];
    this.presenter.presentUpdatedItems(
      this.shownList.items.filter(({ uuid }) => changedIds.includes(uuid)),
    );
    this.presenter.presentChooseState(this.selectedIds.size === 0);
  }

  shouldChoose() {
    const items = [...this.knownItems.values()].filter(({ uuid }) => this.selectedIds.has(uuid));
    if (this.isMultiple() || items.length > 0) this.answer(items);
  }

  protected answer(items: Item[]) {
    this.question.reply?.send(items);
    this.router.dismissScene();
  }

  protected isMultiple(): boolean {
    return this.question.selectionType === SelectionType.multiple;
  }
}
