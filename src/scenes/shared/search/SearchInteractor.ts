import type { HeldList } from '@/scenes/shared/list/HeldList';
import { ListInteractor } from '@/scenes/shared/list/ListInteractor';
import type { ListSource } from '@/scenes/shared/list/ListSource';
import type { SearchPresenter } from './SearchPresenter';

/** Looks for what was typed when the search key is pressed, and not before. */
export abstract class SearchInteractor<Item extends HeldList.Item> extends ListInteractor<
  Item,
  SearchPresenter<Item>
> {
  private typedText: string | undefined;
  private hasSearched = false;

  protected abstract readonly limit: number;
  protected abstract found(text: string): ListSource<Item>;

  protected override newLists() {
    return [this.hold(this.found(''), this.limit)] as const;
  }

  override shouldFetchPage() {
    if (this.hasSearched) super.shouldFetchPage();
  }

  shouldUpdateText(text: string) {
    this.typedText = text;
  }

  /** What is typed afterwards doesn't change what was asked for. */
  shouldSearch() {
    if (this.typedText === undefined) return;
    this.hasSearched = true;
    this.presenter.presentSearchedText(this.typedText);
    this.shownList.restart(this.found(this.typedText));
  }
}
