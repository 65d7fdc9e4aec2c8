import type { StyleProp, ViewStyle } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { ActionButtons } from '../parts/ActionButtons';

/** What can be done with a water or somebody's profile: follow it, pass it on, and rate a water. */
export class FollowCell extends ModelCell<FollowCell, FollowCell.Props> {
  override render() {
    const { model, delegate, style } = this.props;
    const { isFollowed, isLoading, rating } = model;
    const { followTitle, unfollowTitle, shareTitle, reviewsAccessibilityLabel } =
      ApplicationLocalization.instance;
    const { ratingImage, shareImage } = ComponentsStyle.instance.followCell();
    const follow = {
      title: isFollowed ? unfollowTitle : followTitle,
      isMain: !isFollowed,
      isLoading,
      onPress: () => delegate?.followCellOnPressFollow(this),
    };
    const rate = rating !== undefined && {
      title: rating,
      accessibilityLabel: `${reviewsAccessibilityLabel} ${rating}`,
      image: ratingImage,
      onPress: () => delegate?.followCellOnPressRating?.(this),
    };
    const share = {
      title: shareTitle,
      image: shareImage,
      onPress: () => delegate?.followCellOnPressShare(this),
    };
    return <ActionButtons actions={[follow, ...(rate ? [rate] : []), share]} style={style} />;
  }
}

export namespace FollowCell {
  export interface Props {
    model: Model;
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }

  type OnPress = (cell: FollowCell) => void;

  export interface Delegate {
    followCellOnPressFollow: OnPress;
    followCellOnPressShare: OnPress;
    followCellOnPressRating?: OnPress;
  }

  export class Model {
    /** The stars and the number of reviews, ready to show. People aren't rated. */
    rating?: string;
    cellInterface?: FollowCell;

    constructor(
      public isFollowed: boolean,
      public isLoading: boolean,
    ) {}
  }
}
