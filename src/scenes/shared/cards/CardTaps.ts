import type { CatchCell } from '@/ui/shared/cards/CatchCell';
import type { PostCell } from '@/ui/shared/cards/PostCell';
import type { CardActions } from './CardActions';

/** Passes on what is tapped, whichever kind of card it is on. */
export class CardTaps implements CatchCell.Delegate, PostCell.Delegate {
  constructor(private readonly handler: CardTaps.Handler) {}

  private tellOf(action: CardActions.Action) {
    return (_: unknown, id: string | undefined, image?: number) =>
      this.handler.shouldHandleAction(action, id, image);
  }

  readonly catchCellOnPressAvatar = this.tellOf('PressAvatar');
  readonly catchCellOnPressName = this.tellOf('PressName');
  readonly catchCellOnPressLocation = this.tellOf('PressLocation');
  readonly catchCellOnPressMore = this.tellOf('PressMore');
  readonly catchCellOnPressReadMore = this.tellOf('PressReadMore');
  readonly catchCellOnPressImage = this.tellOf('PressImage');
  readonly catchCellOnScrollImage = this.tellOf('ScrollImage');
  readonly catchCellOnPressLike = this.tellOf('PressLike');
  readonly catchCellOnPressComment = this.tellOf('PressComment');
  readonly catchCellOnPressShare = this.tellOf('PressShare');
  readonly catchCellOnPressDetails = this.tellOf('PressDetails');
  readonly catchCellOnPressLikeCount = this.tellOf('PressLikeCount');
  readonly catchCellOnPressCommentCount = this.tellOf('PressCommentCount');

  readonly postCellOnPressAvatar = this.catchCellOnPressAvatar;
  readonly postCellOnPressName = this.catchCellOnPressName;
  readonly postCellOnPressLocation = this.catchCellOnPressLocation;
  readonly postCellOnPressMore = this.catchCellOnPressMore;
  readonly postCellOnPressReadMore = this.catchCellOnPressReadMore;
  readonly postCellOnPressImage = this.catchCellOnPressImage;
  readonly postCellOnScrollImage = this.catchCellOnScrollImage;
  readonly postCellOnPressLike = this.catchCellOnPressLike;
  readonly postCellOnPressComment = this.catchCellOnPressComment;
  readonly postCellOnPressShare = this.catchCellOnPressShare;
  readonly postCellOnPressDetails = this.catchCellOnPressDetails;
  readonly postCellOnPressLikeCount = this.catchCellOnPressLikeCount;
  readonly postCellOnPressCommentCount = this.catchCellOnPressCommentCount;
}

export namespace CardTaps {
  export interface Handler {
    shouldHandleAction(action: CardActions.Action, id: string | undefined, image?: number): void;
  }
}
