/*
 * Loads a whole set of items as one last page and filters it on the phone while the user types.
 * Subclasses supply the items and the test for a match. A new text makes no request here: the
 * items that are held are presented again, and isHidden tells which of them drop out.
 */
import type { HeldList } from '../list/HeldList';
import type { ListInteractor } from '../list/ListInteractor';
import { pagesOf } from '../list/ListSource';
import { ChoiceInteractor } from './ChoiceInteractor';
import type { ChoicePresenter } from './ChoicePresenter';

/** A choice among so few items that all of them are at hand: typing narrows them down. */
export abstract class FilterInteractor<
  Item extends HeldList.Item,
  Presenter extends ChoicePresenter<Item> = ChoicePresenter<Item>,
> extends ChoiceInteractor<Item, Presenter> {
  protected abstract fetchItems(): Promise<Item[]>;
  protected abstract matches(item: Item, text: string): boolean;

  protected override newLists(): ListInteractor.Lists<Item> {
    const items = pagesOf(async () => ({ items: await this.fetchItems(), isLast: true }));
    return [this.hold(items, Infinity)];
  }

  /**
   * An empty text hides nothing, and matches isn't even asked then.
   */
  isHidden(item: Item): boolean {
    return this.searchedText !== '' && !this.matches(item, this.searchedText);
  }

  override shouldUpdateText(text: string) {
    super.shouldUpdateText(text);
    this.presenter.presentSearchedText(text);
    this.presenter.presentUpdatedItems(this.shownList.items);
    this.presenter.presentList(this.shownList);
  }
}
