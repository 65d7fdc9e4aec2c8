/*
 * Completes the shared card for a feed item with its like and comment counts, and heads it with
 * the author's avatar and name.
 */
import { fill } from '@/core/helpers/fill';
import type { Feed } from '@/data/models/Feed';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import type { FeedCardModel } from '../cards/CardModel';
import type { CardState } from '../cards/CardStates';
import { CardPresenter } from './CardPresenter';

/** Catches and posts stand under their author's name. */
export abstract class FeedCardPresenter<Card extends FeedCardModel> extends CardPresenter<
  Feed,
  Card
> {
  override cellModel(feed: Feed, state?: CardState): Card {
    const { likeCount, commentCount } = feed;
    // The base class builds the card first, so the counts go onto a finished model.
    return fill(super.cellModel(feed, state), { likeCount, commentCount });
  }

  /**
   * A feed without a user still gets a headline: the ghost name and the avatar placeholder.
   */
  protected override headline({ user }: Feed) {
    const { avatarDimension } = ComponentsStyle.instance.userLocationView();
    return {
      avatar: this.userPresenter.avatarImageViewModel(avatarDimension, user),
      name: this.userPresenter.name(user),
    };
  }
}
