/*
 * Draws a framed prompt with a title and a row of stars, pressable as a whole. Colours, the star
 * picture and the number of stars come from the component styles, while spacing and star size are
 * fixed here. It keeps no state, and a press just calls onPress.
 */
import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';

const { constant } = ApplicationConstraints;

/** Asks for a review. The stars are drawn only; they are given on the form. */
export function AddReviewView({ onPress }: { onPress(): void }) {
  // Whatever is not picked out by name lands in border and is applied to the frame. A value added
  // to this style later would therefore reach the frame too, unless it is named here.
  const { titleStyle, ratingCount, ratingImage, ratingImageTintColor, ...border } =
    ComponentsStyle.instance.addReviewView();
  const { addReviewTitle } = ApplicationLocalization.instance;
  // Array.from calls this with an undefined item and the index. A ratingCount of 5 gives the
  // indexes 0 to 4, which serve as keys because the stars never change places.
  const renderStar = (_: unknown, index: number) => (
    <PictureView
      key={index}
      source={ratingImage}
      resizeMode="contain"
      tintColor={ratingImageTintColor}
      style={styles.star}
    />
  );
  return (
    <View style={styles.row}>
      <TouchableView
        accessibilityLabel={addReviewTitle}
        onPress={onPress}
        style={[styles.frame, border]}
      >
        <TextView style={titleStyle}>{addReviewTitle}</TextView>
        <View style={styles.stars}>{Array.from({ length: ratingCount }, renderStar)}</View>
      </TouchableView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    backgroundColor: ApplicationStyle.colors.white,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x8,
  },
  frame: { alignItems: 'center', gap: constant.x8, padding: constant.x16 },
  stars: { flexDirection: 'row', gap: constant.x8 },
  star: { width: constant.x32, height: constant.x32 },
});
