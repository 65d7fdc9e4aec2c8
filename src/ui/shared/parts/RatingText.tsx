/*
 * Draws a picture and a text side by side in one line, centred on each other.
 */
import { type ImageRequireSource, StyleSheet, type TextStyle, View } from 'react-native';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { TextView } from '@/ui/kit/text/TextView';

const { constant } = ApplicationConstraints;

interface Props {
  image: ImageRequireSource;
  text: string | undefined;
  style: TextStyle;
}

/** A star and how many of them. */
export function RatingText({ image, text, style }: Props) {
  // The picture is drawn even if `text` is undefined, so an owner that wants nothing shown for a
  // missing rating has to leave the whole part out. The star keeps its size whatever text style is
  // passed in.
  return (
    <View style={styles.line}>
      <PictureView source={image} resizeMode="contain" style={styles.star} />
      <TextView style={style}>{text}</TextView>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: constant.x8 },
  star: { width: constant.x20, height: constant.x20 },
});
