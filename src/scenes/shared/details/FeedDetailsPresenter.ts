/*
 * Turns a feed item into the named rows of its page: the card, the map and the comments.
 * Subclasses implement present, where they can add rows of their own to those from feedRows before
 * handing them to presentRows. New models are built every time; presentRows then puts back the old
 * ones that would look the same.
 */
import { fill } from '@/core/helpers/fill';
import type { Feed } from '@/data/models/Feed';
import { FeedCards } from '@/scenes/shared/cards/FeedCards';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import type { CommentCell } from '@/ui/shared/comments/CommentCell';
import type { CommentInputView } from '@/ui/shared/comments/CommentInputView';
import type { TitleMapView } from '@/ui/shared/maps/TitleMapView';
import { CommentPresenter } from '@/ui/shared/presenters/CommentPresenter';
import { DetailsPresenter } from './DetailsPresenter';
import type { FeedDetailsTexts } from './feedDetailsTexts';
import { placeRow } from './placeRow';
import type { WaterOnMap } from './WaterOnMap';

/** Shows a catch or a post, its place, and what was said about it. */
export abstract class FeedDetailsPresenter<
  Rows extends FeedDetailsPresenter.Rows = FeedDetailsPresenter.Rows,
> extends DetailsPresenter<Rows> {
  protected abstract readonly texts: FeedDetailsTexts;
  readonly cards = new FeedCards();
  private readonly commentPresenter = new CommentPresenter();

  /**
   * Runs again for changes and for the regular refresh, so it has to present the full set: a row
   * left out disappears.
   */
  abstract present(feed: Feed, water: WaterOnMap): void;

  protected feedRows(feed: Feed, water: WaterOnMap): FeedDetailsPresenter.Rows {
    // This must be a new object for each call, because presentRows writes the kept models into the
    // one it is given.
    return { card: this.card(feed), map: placeRow(feed, water), ...this.commentRows(feed) };
  }

  /** The page needs no way to itself, and has its comments below. */
  private card(feed: Feed): FeedCards.Card {
    const card = this.cards.newCard(feed);
    return fill(card, {
      user: fill(card.user, { showMore: false }),
      showCommentCount: false,
      showDetails: false,
    });
  }

  private commentRows({ commentCount, lastComment }: Feed) {
    const { commentPresenter, texts } = this;
    // With 0 comments there is just the text for none. With 3 there are the way to read them and
    // the input, plus the last comment if the feed carries it.
    if (commentCount <= 0) {
      return { noComments: texts.noCommentsText };
    }
    return {
      lastComment: lastComment && commentPresenter.cellModel(lastComment),
      readComments: new TextDisclosureCell.Model(texts.readAllCommentsText, 0),
      // Comments are written on a screen of their own.
      commentInput: commentPresenter.inputModel({ placeholder: texts.commentInputPlaceholder }),
    };
  }
}

export namespace FeedDetailsPresenter {
  // The field names are how presentRows pairs a new row with the one shown before, so a row has to
  // keep its name.
  export interface Rows {
    card: FeedCards.Card;
    map?: TitleMapView.Model;
    lastComment?: CommentCell.Model;
    readComments?: TextDisclosureCell.Model;
    commentInput?: CommentInputView.Model;
    /** In place of the other three. */
    noComments?: string;
  }
}
