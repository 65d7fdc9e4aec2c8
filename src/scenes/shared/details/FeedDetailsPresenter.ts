import type { Comment } from '@/data/models/Comment';
import type { Feed } from '@/data/models/Feed';
import { User } from '@/data/models/User';
import { localizedTimeAgo } from '@/localization/localizedTimeAgo';
import { FeedCards } from '@/scenes/shared/cards/FeedCards';
import { LoadingButton } from '@/ui/kit/buttons/LoadingButton';
import { LoadingButtonCell } from '@/ui/kit/buttons/LoadingButtonCell';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { CommentCell } from '@/ui/shared/comments/CommentCell';
import { CommentInputView } from '@/ui/shared/comments/CommentInputView';
import { CommentInputViewCell } from '@/ui/shared/comments/CommentInputViewCell';
import { CommentView } from '@/ui/shared/comments/CommentView';
import type { TitleMapViewCell } from '@/ui/shared/maps/TitleMapViewCell';
import { UserPresenter } from '@/ui/shared/presenters/UserPresenter';
import { DetailsPresenter } from './DetailsPresenter';
import { FeedDetailsStyle } from './FeedDetailsStyle';
import { placeRow } from './placeRow';
import type { WaterOnMap } from './WaterOnMap';

/** Shows a catch or a post, its place, and what was said about it. */
export abstract class FeedDetailsPresenter<
  Rows extends FeedDetailsPresenter.Rows = FeedDetailsPresenter.Rows,
> extends DetailsPresenter<Rows> {
  protected abstract readonly texts: FeedDetailsPresenter.Texts;
  readonly cards = new FeedCards(() => this.model.detailsView.shownRows?.card);
  private readonly userPresenter = new UserPresenter();

  abstract present(feed: Feed, water: WaterOnMap): void;

  protected feedRows(feed: Feed, water: WaterOnMap): FeedDetailsPresenter.Rows {
    return { card: this.card(feed), map: placeRow(feed, water), ...this.commentRows(feed) };
  }

  /** The page needs no way to itself, and has its comments below. */
  private card(feed: Feed): FeedCards.Card {
    const card = this.cards.newCard(feed);
    if (card.user) card.user.showMore = false;
    return Object.assign(card, { showCommentCount: false, showDetails: false });
  }

  private commentRows({ commentCount, lastComment }: Feed) {
    if (commentCount <= 0) return { noComments: this.noComments() };
    return {
      lastComment: lastComment && this.comment(lastComment),
      readComments: new TextDisclosureCell.Model(this.texts.readAllCommentsText, 0),
      commentInput: this.commentInput(),
    };
  }

  /** As a whole it leads to all comments. */
  private comment({ uuid, user, text, createdAt }: Comment): CommentCell.Model {
    const { avatarDimension } = ComponentsStyle.instance.commentView();
    const comment = Object.assign(new CommentView.Model(this.avatar(avatarDimension, user)), {
      id: uuid,
      name: this.userPresenter.name(user),
      text,
      timeAgo: localizedTimeAgo(createdAt),
      isNameDisabled: true,
      isMoreDisabled: true,
      isContainerDisabled: false,
    });
    return new CommentCell.Model(comment, 0);
  }

  /** Comments are written on a screen of their own. */
  private commentInput(): CommentInputViewCell.Model {
    const { avatarDimension } = ComponentsStyle.instance.commentInputView();
    const avatar = this.avatar(avatarDimension, User.currentUser);
    const input = Object.assign(new CommentInputView.Model(avatar), {
      placeholder: this.texts.commentInputPlaceholder,
      isContainerDisabled: false,
      isSendDisabled: true,
      isEditable: false,
    });
    return new CommentInputViewCell.Model(input, 0);
  }

  private avatar(dimension: ComponentsStyle.AvatarImageView.Dimension, user: User | undefined) {
    const avatar = this.userPresenter.avatarImageViewModel(dimension, user);
    return Object.assign(avatar, { isDisabled: true });
  }

  private noComments(): LoadingButtonCell.Model {
    const { noCommentsTitle, noCommentsButton } = FeedDetailsStyle.instance;
    const title = new AttributedText(this.texts.noCommentsText, noCommentsTitle);
    const button = Object.assign(new LoadingButton.Model(), { title, ...noCommentsButton });
    return new LoadingButtonCell.Model(button, 0);
  }
}

export namespace FeedDetailsPresenter {
  export interface Texts {
    readAllCommentsText: string;
    commentInputPlaceholder: string;
    noCommentsText: string;
  }

  export interface Rows {
    card: FeedCards.Card;
    map?: TitleMapViewCell.Model;
    lastComment?: CommentCell.Model;
    readComments?: TextDisclosureCell.Model;
    commentInput?: CommentInputViewCell.Model;
    /** In place of the other three. */
    noComments?: LoadingButtonCell.Model;
  }
}
