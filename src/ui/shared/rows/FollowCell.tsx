import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { ActionButtons } from '../parts/ActionButtons';

/** What can be done with a water or somebody's profile: follow it, pass it on, and rate a water. */
export function FollowCell({
  model,
  onPressFollow,
  onPressShare,
  onPressRating,
}: FollowCell.Props) {
  const { isFollowed, isLoading, rating } = model;
  const { followTitle, unfollowTitle, shareTitle, reviewsAccessibilityLabel } =
    ApplicationLocalization.instance;
  const { ratingImage, shareImage } = ComponentsStyle.instance.followCell();
  const follow = {
    title: isFollowed ? unfollowTitle : followTitle,
    isMain: !isFollowed,
    isLoading,
    onPress: onPressFollow,
  };
  const rate = {
    title: rating ?? '',
    accessibilityLabel: `${reviewsAccessibilityLabel} ${rating}`,
    image: ratingImage,
    onPress: () => onPressRating?.(),
  };
  const share = { title: shareTitle, image: shareImage, onPress: onPressShare };
  return <ActionButtons actions={rating === undefined ? [follow, share] : [follow, rate, share]} />;
}

export namespace FollowCell {
  export interface Props {
    model: Model;
    onPressFollow(): void;
    onPressShare(): void;
    onPressRating?(): void;
  }

  export interface Model {
    readonly isFollowed: boolean;
    readonly isLoading: boolean;
    /** The stars and the number of reviews, ready to show. People aren't rated. */
    readonly rating?: string;
  }
}
