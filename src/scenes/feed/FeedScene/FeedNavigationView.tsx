/*
 * Lays out a bar with a button at each end and the logo, which can be pressed too, between them.
 * It decides nothing itself: the three presses go out through callbacks, and the scene says where
 * they lead. The outer buttons share one component, so they differ only in image, label and
 * callback.
 */
import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { LogoImageView } from '@/ui/kit/images/LogoImageView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { FeedStyle } from './FeedStyle';

const { constant } = ApplicationConstraints;
const style = FeedStyle.instance.navigationView;

interface Props {
  onPressBestCatches(): void;
  onPressLogo(): void;
  onPressActiveUsers(): void;
}

/** The bar above the feed. */
export function FeedNavigationView({ onPressBestCatches, onPressLogo, onPressActiveUsers }: Props) {
  // The bar shows pictures only, so these labels are what a screen reader has to go by.
  const { feedAccessibilityLabel, bestCatchesAccessibilityLabel, activeUsersAccessibilityLabel } =
    ApplicationLocalization.instance;
  return (
    <View style={styles.bar}>
      <BarButton
        image={style.bestCatchesImage}
        accessibilityLabel={bestCatchesAccessibilityLabel}
        onPress={onPressBestCatches}
      />
      <TouchableView
        accessibilityLabel={feedAccessibilityLabel}
        onPress={onPressLogo}
        style={styles.logo}
      >
        <LogoImageView logo={style.logoImageStyle} />
      </TouchableView>
      <BarButton
        image={style.activeUsersImage}
        accessibilityLabel={activeUsersAccessibilityLabel}
        onPress={onPressActiveUsers}
      />
    </View>
  );
}

interface BarButtonProps {
  image: ImageRequireSource;
  accessibilityLabel: string;
  onPress(): void;
}

/**
 * The image is split off for the picture, and the rest goes on to TouchableView as it is. A prop
 * added to BarButtonProps would reach TouchableView as well, unless it is taken out here.
 */
function BarButton({ image, ...button }: BarButtonProps) {
  return (
    <TouchableView {...button} style={styles.button}>
      <PictureView source={image} resizeMode="center" style={styles.icon} />
    </TouchableView>
  );
}

/**
 * The logo takes the width between the two buttons, and as these are equally wide it stays in the
 * middle. The button's box is larger than its icon, so a press just beside the picture still
 * counts.
 */
const styles = StyleSheet.create({
  bar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: constant.x8,
    backgroundColor: style.backgroundColor,
    borderBottomWidth: constant.xHairline,
    borderColor: style.separatorColor,
  },
  button: {
    width: constant.x48,
    height: constant.x48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: constant.x32, height: constant.x32 },
  logo: { flex: 1, alignItems: 'center' },
});
