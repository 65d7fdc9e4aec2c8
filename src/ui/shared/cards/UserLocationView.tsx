import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { copyFields } from '@/core/helpers/copyFields';
import { ModelView } from '@/ui/kit/base/ModelView';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { MoreButton } from '../parts/MoreButton';

const { constant } = ApplicationConstraints;

/** The head of a card: who or what, on which water, how long ago. */
export class UserLocationView
  extends ModelView<UserLocationView, UserLocationView.Props>
  implements AvatarImageView.Delegate
{
  private readonly style = ComponentsStyle.instance.userLocationView();

  avatarImageViewOnPress(): void {
    this.props.delegate?.userLocationViewOnPressAvatar?.(this);
  }

  override render() {
    const { model, delegate, style } = this.props;
    const { nameAccessibilityLabel, locationAccessibilityLabel, dotText } =
      ApplicationLocalization.instance;
    return (
      <View style={[styles.row, style]}>
        <AvatarImageView model={model.avatar} delegate={this} />
        <View style={styles.texts}>
          <View style={styles.title}>
            <TouchableView
              accessibilityLabel={nameAccessibilityLabel}
              aria-valuetext={model.name}
              disabled={model.isNameDisabled}
              onPress={() => delegate?.userLocationViewOnPressName?.(this)}
              style={styles.shrinking}
            >
              <TextView style={this.style.nameStyle}>{model.name}</TextView>
            </TouchableView>
            {model.showLocation && (
              <View style={[styles.location, styles.shrinking]}>
                <TextView style={this.style.dotStyle}>{dotText}</TextView>
                <TouchableView
                  accessibilityLabel={locationAccessibilityLabel}
                  aria-valuetext={model.location}
                  onPress={() => delegate?.userLocationViewOnPressLocation?.(this)}
                  style={styles.shrinking}
                >
                  <TextView style={this.style.locationStyle}>{model.location}</TextView>
                </TouchableView>
              </View>
            )}
          </View>
          <TextView style={this.style.timeAgoStyle}>{model.timeAgo}</TextView>
        </View>
        {model.showMore && (
          <MoreButton
            image={this.style.moreImage}
            onPress={() => delegate?.userLocationViewOnPressMore?.(this)}
          />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: constant.x8 },
  texts: { flex: 1, justifyContent: 'center' },
  title: { flexDirection: 'row', flexWrap: 'wrap', columnGap: constant.x4 },
  // On a line of its own it takes the dot along.
  location: { flexDirection: 'row', columnGap: constant.x4 },
  shrinking: { flexShrink: 1 },
});

export namespace UserLocationView {
  export interface Props {
    model: Model;
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate {
    userLocationViewOnPressAvatar?(view: UserLocationView): void;
    userLocationViewOnPressName?(view: UserLocationView): void;
    userLocationViewOnPressLocation?(view: UserLocationView): void;
    userLocationViewOnPressMore?(view: UserLocationView): void;
  }

  export class Model {
    name?: string;
    isNameDisabled = false;
    showLocation = false;
    /** The fishing water's name. */
    location?: string;
    timeAgo?: string;
    showMore = true;
    viewInterface?: UserLocationView;

    constructor(public avatar: AvatarImageView.Model) {}

    updateWith(other: Model | undefined): void {
      if (!other) return;
      const { avatar, viewInterface } = this;
      avatar.updateWith(other.avatar);
      copyFields(this, other, { avatar, viewInterface });
    }
  }
}
