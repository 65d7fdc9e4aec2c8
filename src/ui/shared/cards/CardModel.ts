import { CellModel } from '@/ui/kit/base/CellModel';
import { CardState } from './CardStates';
import type { ExpandableText } from './ExpandableText';
import type { PhotoPager } from './PhotoPager';
import type { UserLocationView } from './UserLocationView';

/** What the cards of catches, posts and fishing spots have in common. */
export abstract class CardModel<Cell> extends CellModel<Cell> {
  id?: string;
  description?: ExpandableText.Model;
  images?: PhotoPager.Model;
  state = new CardState();

  constructor(public user: UserLocationView.Model) {
    super();
  }
}

/** A card that can be liked and commented on. */
export abstract class FeedCardModel<Cell = unknown> extends CardModel<Cell> {
  isLiked = false;
  isLoadingLike = false;
  likeCount = 0;
  commentCount = 0;
  showCommentCount = true;
  showDetails = true;
}
