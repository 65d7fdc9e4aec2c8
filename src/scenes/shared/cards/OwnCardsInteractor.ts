import type { Feed } from '@/data/models/Feed';
import { User } from '@/data/models/User';
import { ownFeeds } from '@/scenes/shared/menus/ownFeeds';
import { OwnItems } from '@/scenes/shared/menus/OwnItems';
import { CardListInteractor } from './CardListInteractor';

/** The signed-in user's catches or posts. */
export abstract class OwnCardsInteractor
  extends CardListInteractor
  implements OwnItems.Owner<Feed>
{
  protected readonly userId = User.currentUser?.uuid ?? '';
  private readonly ownItems = new OwnItems(this.router, ownFeeds, this);

  protected override moreChoices(feed: Feed) {
    return [...this.ownItems.choices(feed), this.shareChoice(feed)];
  }

  ownItemWasDeleted(feed: Feed) {
    for (const list of this.lists) list.remove(feed);
  }
}
