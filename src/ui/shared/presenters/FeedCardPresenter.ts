import type { Feed } from '@/data/models/Feed';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import type { FeedCardModel } from '../cards/CardModel';
import { CardPresenter } from './CardPresenter';

/** Catches and posts stand under their author's name. */
export abstract class FeedCardPresenter<Card extends FeedCardModel> extends CardPresenter<Feed> {
  protected abstract newCard(feed: Feed): Card;

  cellModel(
    feed: Feed,
    isLiked: boolean,
    isLoadingLike: boolean,
    showMore: boolean,
    showFullDescription?: boolean,
    selectedImage?: number,
  ): Card {
    const card = this.newCard(feed);
    this.fillCard(card, feed, showMore, showFullDescription, selectedImage);
    const { likeCount, commentCount } = feed;
    return Object.assign(card, { isLiked, isLoadingLike, likeCount, commentCount });
  }

  protected override headline({ user }: Feed) {
    const { avatarDimension } = ComponentsStyle.instance.userLocationView();
    return {
      avatar: this.userPresenter.avatarImageViewModel(avatarDimension, user),
      name: this.userPresenter.name(user),
    };
  }
}
