import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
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

interface Props {
  model: UserLocationView.Model;
  onAction(action: UserLocationView.Action): void;
}

/** The head of a card: who or what, on which water, how long ago. */
export function UserLocationView({ model, onAction }: Props) {
  const style = ComponentsStyle.instance.userLocationView();
  const { nameAccessibilityLabel, locationAccessibilityLabel, dotText } =
    ApplicationLocalization.instance;
  const { avatar, name, location, isNameDisabled, isLocationDisabled } = model;
  const press = (action: UserLocationView.Action, isDisabled = false) =>
    isDisabled ? undefined : () => onAction(action);
  return (
    <View style={styles.row}>
      <AvatarImageView model={avatar} onPress={press('avatar', isNameDisabled)} />
      <View style={styles.texts}>
        <View style={styles.titleFrame}>
          <View style={styles.title}>
            <TouchablePart
              accessibilityLabel={nameAccessibilityLabel}
              aria-valuetext={name}
              onPress={press('name', isNameDisabled)}
              style={[styles.name, styles.nameReach]}
            >
              <TextView style={style.nameStyle}>{name}</TextView>
            </TouchablePart>
            {location !== undefined && (
              <View style={styles.location}>
                <TextView aria-hidden style={[styles.dot, style.dotStyle]}>
                  {dotText}
                </TextView>
                <TouchablePart
                  accessibilityLabel={locationAccessibilityLabel}
                  aria-valuetext={location}
                  onPress={press('location', isLocationDisabled)}
                  style={[styles.shrinking, styles.locationReach]}
                >
                  <TextView style={style.locationStyle}>{location}</TextView>
                </TouchablePart>
              </View>
            )}
          </View>
        </View>
        <TextView style={style.timeAgoStyle}>{model.timeAgo}</TextView>
      </View>
      {model.showMore && (
        <MoreButton name={name} image={style.moreImage} onPress={() => onAction('more')} />
      )}
    </View>
  );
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
  export type Action = 'avatar' | 'name' | 'location' | 'more';

  export class Model {
    readonly name?: string;
    /** The name and the picture lead nowhere. */
    readonly isNameDisabled: boolean = false;
    /** The fishing water's name. */
    readonly location?: string;
    readonly isLocationDisabled: boolean = false;
    readonly timeAgo?: string;
    readonly showMore: boolean = true;

    constructor(readonly avatar: AvatarImageView.Model) {}
  }
}
