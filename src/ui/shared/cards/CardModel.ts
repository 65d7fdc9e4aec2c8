import { CellModel } from '@/ui/kit/base/CellModel';
import { CardState } from './CardStates';
import type { ExpandableText } from './ExpandableText';
import type { PhotoPager } from './PhotoPager';
import type { UserLocationView } from './UserLocationView';

/** What the cards of catches, posts and fishing spots have in common. */
export abstract class CardModel<Cell> extends CellModel<Cell> {
  readonly id?: string;
  readonly description?: ExpandableText.Model;
  readonly images?: PhotoPager.Model;
  readonly state = new CardState();

  constructor(readonly user: UserLocationView.Model) {
    super();
  }
}

/** A card that can be liked and commented on. */
export abstract class FeedCardModel<Cell = unknown> extends CardModel<Cell> {
  readonly isLiked: boolean = false;
  readonly isLoadingLike: boolean = false;
  readonly likeCount: number = 0;
  readonly commentCount: number = 0;
  readonly showCommentCount: boolean = true;
  readonly showDetails: boolean = true;
}
