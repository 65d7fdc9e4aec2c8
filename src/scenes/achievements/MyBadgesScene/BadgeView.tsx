import { type ImageRequireSource, StyleSheet, type TextStyle, View } from 'react-native';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { TextView } from '@/ui/kit/text/TextView';

interface Props {
  image: ImageRequireSource;
  title: string;
  titleStyle: TextStyle;
  /** Of a level: the others are still to be reached. */
  isAchieved?: boolean;
}

/** A picture as wide as its place, and what it stands for. */
export function BadgeView({ image, title, titleStyle, isAchieved }: Props) {
  return (
    <View
      accessible={isAchieved !== undefined}
      aria-disabled={isAchieved === false}
      style={styles.badge}
    >
      <View style={styles.square}>
        <PictureView source={image} resizeMode="contain" style={styles.image} />
      </View>
      <TextView style={titleStyle}>{title}</TextView>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', gap: ApplicationConstraints.constant.x4 },
  square: { width: '100%', aspectRatio: 1 },
  image: { width: '100%', height: '100%' },
});
