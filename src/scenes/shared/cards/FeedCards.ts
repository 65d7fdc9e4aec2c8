import { fill } from '@/core/helpers/fill';
import { Feed } from '@/data/models/Feed';
import { isCurrentUser } from '@/data/models/isCurrentUser';
import type { Share } from '@/navigation/Share';
import { KnownLikes } from '@/scenes/shared/likes/KnownLikes';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { CardStates } from '@/ui/shared/cards/CardStates';
import type { CatchCell } from '@/ui/shared/cards/CatchCell';
import type { PostCell } from '@/ui/shared/cards/PostCell';
import { CatchPresenter } from '@/ui/shared/presenters/CatchPresenter';
import { PostPresenter } from '@/ui/shared/presenters/PostPresenter';

/** The cards of catches and posts. They stay as the user has left them. */
export class FeedCards {
  private readonly states = new CardStates();
  private readonly catchPresenter = new CatchPresenter();
  private readonly postPresenter = new PostPresenter();

  /** One's own name and picture needn't lead anywhere, and a ghost's can't. */
  newCard(feed: Feed, isOwnNameEnabled = false): FeedCards.Card {
    const { isLiked = false, isLoading: isLoadingLike } = KnownLikes.instance.of(feed);
    const card = this.presenterOf(feed).cellModel(feed, this.states.of(feed));
    const { user } = feed;
    const isNameDisabled = !user?.uuid || (!isOwnNameEnabled && isCurrentUser(user));
    return fill(card, { user: fill(card.user, { isNameDisabled }), isLiked, isLoadingLike });
  }

  share(feed: Feed): Share {
    return this.presenterOf(feed).share(feed);
  }

  galleryImages(feed: Feed): FallbackImage[] {
    return this.presenterOf(feed).galleryImages(feed);
  }

  private presenterOf({ type }: Feed): CatchPresenter | PostPresenter {
    return type === Feed.Type.catch ? this.catchPresenter : this.postPresenter;
  }
}

export namespace FeedCards {
  export type Card = CatchCell.Model | PostCell.Model;
}
