import { Feed } from '@/data/models/Feed';
import { isCurrentUser } from '@/data/models/isCurrentUser';
import type { Share } from '@/navigation/Share';
import { KnownLikes } from '@/scenes/shared/likes/KnownLikes';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import type { CatchCell } from '@/ui/shared/cards/CatchCell';
import type { PostCell } from '@/ui/shared/cards/PostCell';
import { CatchPresenter } from '@/ui/shared/presenters/CatchPresenter';
import { PostPresenter } from '@/ui/shared/presenters/PostPresenter';
import { CardStates } from './CardStates';

/** Shows catches and posts as cards. */
export abstract class CardListPresenter extends ListPresenter<Feed, CardListPresenter.Card> {
  /** Whether one's own name and picture lead somewhere. */
  protected readonly isOwnNameEnabled: boolean = false;
  private readonly cards = new CardStates();
  private readonly catchPresenter = new CatchPresenter();
  private readonly postPresenter = new PostPresenter();

  protected override newCell(feed: Feed): CardListPresenter.Card {
    const { isLiked = false, isLoading } = KnownLikes.instance.of(feed);
    const { showFullDescription, selectedImage } = this.cards.of(feed);
    const card = this.presenterOf(feed).cellModel(
      feed,
      isLiked,
      isLoading,
      true,
      showFullDescription,
      selectedImage,
    );
    if (card.user && !this.isOwnNameEnabled && isCurrentUser(feed.user)) {
      card.user.isNameDisabled = true;
      card.user.avatar.isDisabled = true;
    }
    return card;
  }

  presentFullDescription(feed: Feed) {
    this.cards.of(feed).showFullDescription = true;
    const { description } = this.cell(feed);
    if (!description) return;
    description.showFullText = true;
    description.viewInterface?.reload();
  }

  presentSelectedImage(feed: Feed, index: number) {
    this.cards.of(feed).selectedImage = index;
    const { images } = this.cell(feed);
    if (!images) return;
    images.selectedImage = index;
    images.viewInterface?.reload();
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

export namespace CardListPresenter {
  export type Card = CatchCell.Model | PostCell.Model;
}
