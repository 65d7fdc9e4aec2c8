import type { Feed } from '@/data/models/Feed';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { FeedCards } from './FeedCards';

/** Shows catches and posts as cards. */
export abstract class CardListPresenter<
  Model extends ListPresenter.Model<Feed> = ListPresenter.Model<Feed>,
> extends ListPresenter<Feed, FeedCards.Card, Model> {
  /** Whether one's own name and picture lead somewhere. */
  protected readonly isOwnNameEnabled: boolean = false;
  readonly cards = new FeedCards();

  protected override newCell(feed: Feed): FeedCards.Card {
    return this.cards.newCard(feed, this.isOwnNameEnabled);
  }
}
