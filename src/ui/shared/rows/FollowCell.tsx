import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ImageTitleButton } from '@/ui/kit/buttons/ImageTitleButton';
import { CompoundImage } from '@/ui/kit/images/CompoundImage';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { AttributedText } from '@/ui/kit/text/AttributedText';

const { constant } = ApplicationConstraints;

/** What can be done with a water or somebody's profile: follow it, pass it on, and rate a water. */
export class FollowCell extends ModelCell<FollowCell, FollowCell.Props> {
  private readonly style = ComponentsStyle.instance.followCell();

  private button(title: string, content: Partial<ImageTitleButton.Model> = {}) {
    const { titleStyle, button } = this.style;
    return Object.assign(new ImageTitleButton.Model(), button, {
      title: new AttributedText(title, titleStyle),
      ...content,
    });
  }

  private followButton(): ImageTitleButton.Model {
    const { isFollowed, isLoading } = this.props.model;
    const { followTitle, unfollowTitle } = ApplicationLocalization.instance;
    if (isFollowed) return this.button(unfollowTitle, { isLoading });
    const { followTitleStyle, followButton } = this.style;
    const title = new AttributedText(followTitle, followTitleStyle);
    return this.button(followTitle, { ...followButton, title, isLoading });
  }

  override render() {
    const { model, delegate, style } = this.props;
    const { backgroundColor, ratingImage, shareImage } = this.style;
    const { shareTitle } = ApplicationLocalization.instance;
    return (
      <View style={[styles.row, { backgroundColor }, style]}>
        <ImageTitleButton
          model={this.followButton()}
          onPress={() => delegate?.followCellOnPressFollow(this)}
          style={styles.button}
        />
        {model.rating !== undefined && (
          <ImageTitleButton
            model={this.button(model.rating, { image: new CompoundImage(ratingImage) })}
            onPress={() => delegate?.followCellOnPressRating?.(this)}
            style={styles.button}
          />
        )}
        <ImageTitleButton
          model={this.button(shareTitle, { image: new CompoundImage(shareImage) })}
          onPress={() => delegate?.followCellOnPressShare(this)}
          style={styles.button}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: constant.x8, padding: constant.x16 },
  // As wide as their contents and an equal share of the rest.
  button: { flexGrow: 1, height: constant.x32 },
});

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
