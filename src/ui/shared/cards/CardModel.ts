import { copyFields } from '@/core/helpers/copyFields';
import type { ExpandableText } from './ExpandableText';
import type { ImageSliderView } from './ImageSliderView';
import type { UserLocationView } from './UserLocationView';

/** What the cards of catches, posts and fishing spots have in common. */
export abstract class CardModel {
  id?: string;
  user?: UserLocationView.Model;
  showDescription = false;
  description?: ExpandableText.Model;
  images?: ImageSliderView.Model;
  abstract cellInterface?: unknown;

  /**
   * Takes over a fresh presentation of the same item. The models of the parts stay, and with them
   * the views that are on screen.
   */
  updateWith(other: this | undefined): void {
    if (!other) return;
    const { id, cellInterface } = this;
    const user = updatePart(this.user, other.user);
    const description = updatePart(this.description, other.description);
    const images = updatePart(this.images, other.images);
    copyFields(this, other, { id, cellInterface, user, description, images });
  }
}

/** Parts come and go: an item may lose its last photo, or get its first. */
function updatePart<Part extends { updateWith(other: Part): void }>(
  shown: Part | undefined,
  fresh: Part | undefined,
): Part | undefined {
  if (!shown || !fresh) return fresh;
  shown.updateWith(fresh);
  return shown;
}

/** A card that can be liked and commented on. */
export abstract class FeedCardModel extends CardModel {
  isLiked = false;
  isLoadingLike = false;
  likeCount = 0;
  commentCount = 0;
  showCommentCount = true;
  showDetails = true;
}
