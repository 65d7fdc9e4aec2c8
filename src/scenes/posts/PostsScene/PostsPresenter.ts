import { fill } from '@/core/helpers/fill';
import type { Feed } from '@/data/models/Feed';
import { CardListScenePresenter } from '@/scenes/shared/cards/CardListScenePresenter';

export class PostsPresenter extends CardListScenePresenter {
  /** Here a water's name only says where. */
  protected override newCell(feed: Feed) {
    const card = super.newCell(feed);
    return fill(card, { user: fill(card.user, { isLocationDisabled: true }) });
  }
}
