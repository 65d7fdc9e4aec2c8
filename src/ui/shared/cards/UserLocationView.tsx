import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelView } from '@/ui/kit/base/ModelView';
import { reach } from '@/ui/kit/base/reach';
import { TouchablePart } from '@/ui/kit/base/TouchablePart';
import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { MoreButton } from '../parts/MoreButton';

const { constant } = ApplicationConstraints;

const DOT_WIDTH = constant.x16;
const REACH = { top: constant.x8, bottom: constant.x16 };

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
          <View style={styles.titleFrame}>
            <View style={styles.title}>
              <TouchablePart
                accessibilityLabel={nameAccessibilityLabel}
                aria-valuetext={model.name}
                isDisabled={model.isNameDisabled}
                onPress={() => delegate?.userLocationViewOnPressName?.(this)}
                style={[styles.name, styles.nameReach]}
              >
                <TextView style={this.style.nameStyle}>{model.name}</TextView>
              </TouchablePart>
              {model.showLocation && (
                <View style={styles.location}>
                  <TextView aria-hidden style={[styles.dot, this.style.dotStyle]}>
                    {dotText}
                  </TextView>
                  <TouchablePart
                    accessibilityLabel={locationAccessibilityLabel}
                    aria-valuetext={model.location}
                    isDisabled={model.isLocationDisabled}
                    onPress={() => delegate?.userLocationViewOnPressLocation?.(this)}
                    style={[styles.shrinking, styles.locationReach]}
                  >
                    <TextView style={this.style.locationStyle}>{model.location}</TextView>
                  </TouchablePart>
                </View>
              )}
            </View>
          </View>
          <TextView style={this.style.timeAgoStyle}>{model.timeAgo}</TextView>
        </View>
        {model.showMore && (
          <MoreButton
            name={model.name}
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
  // Each line begins beside the frame, which cuts that off: with it the dot of a water that stands
  // on a line of its own. The name's and the water's reach lie inside, above the time.
  titleFrame: { overflow: 'hidden', zIndex: 1, ...reach(REACH) },
  title: { flexDirection: 'row', flexWrap: 'wrap', marginStart: -DOT_WIDTH },
  name: { flexShrink: 1, marginStart: DOT_WIDTH },
  location: { flexDirection: 'row', flexShrink: 1 },
  dot: { width: DOT_WIDTH, flexShrink: 0, textAlign: 'center' },
  shrinking: { flexShrink: 1 },
  nameReach: reach(REACH),
  // It may stand below the name, whose taps it leaves alone.
  locationReach: reach({ bottom: REACH.bottom }),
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
    isLocationDisabled = false;
    timeAgo?: string;
    showMore = true;
    viewInterface?: UserLocationView;

    constructor(public avatar: AvatarImageView.Model) {}
  }
}
