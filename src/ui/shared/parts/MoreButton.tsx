import { ActivityIndicator, type ImageRequireSource, StyleSheet } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { TouchablePart } from '@/ui/kit/base/TouchablePart';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';

const { constant } = ApplicationConstraints;

interface Props {
  /** What there is more of. */
  name: string | undefined;
  image: ImageRequireSource;
  isLoading?: boolean;
  activityIndicatorColor?: string;
  onPress: (() => void) | undefined;
}

/** The three dots at the end of a row, behind which more can be done with it. */
export function MoreButton({ name, image, isLoading, activityIndicatorColor, onPress }: Props) {
  return (
    <TouchablePart
      onPress={onPress}
      accessibilityLabel={ApplicationLocalization.instance.moreAccessibilityLabel}
      aria-valuetext={name}
      aria-busy={isLoading}
      style={styles.button}
    >
      {isLoading ? (
        <ActivityIndicator color={activityIndicatorColor} />
      ) : (
        <PictureView source={image} resizeMode="contain" style={styles.image} />
      )}
    </TouchablePart>
  );
}

const styles = StyleSheet.create({
  button: {
    width: constant.x40,
    height: constant.x40,
    // The dots, not the area around them, end where the row ends.
    marginEnd: -constant.x8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  image: { width: constant.x40, height: constant.x20 },
});
