import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { TextView } from '@/ui/kit/text/TextView';

const { constant } = ApplicationConstraints;
const { colors, fonts } = ApplicationStyle;

const LINE_HEIGHT = 24;

interface Props {
  image: ImageRequireSource;
  title: string;
  description: string;
}

/** A picture with what there is to say about it. */
export function OnboardingPageView({ image, title, description }: Props) {
  return (
    <View style={styles.page}>
      <PictureView source={image} resizeMode="contain" style={styles.image} />
      <View style={styles.texts}>
        <TextView accessibilityRole="header" style={styles.title}>
          {title}
        </TextView>
        <TextView style={styles.description}>{description}</TextView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  // A square as wide as the screen, where the texts leave it the room.
  image: { width: '100%', height: constant.xScreenWidth, flexShrink: 1 },
  texts: { margin: constant.x16, gap: constant.x16 },
  title: textStyle(colors.primaryDarker, fonts.bold, 27),
  description: {
    ...textStyle(colors.grayDarker, fonts.medium, 17),
    lineHeight: LINE_HEIGHT,
    // The room of the longest one, so that nothing jumps from page to page.
    minHeight: 4 * LINE_HEIGHT,
  },
});
