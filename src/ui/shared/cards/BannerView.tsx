import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import type { PictureSource } from '@/ui/kit/images/CompoundImage';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';

const { constant } = ApplicationConstraints;

interface Props {
  text: string | undefined;
  image?: PictureSource;
  imageTintColor?: string;
  backgroundColor: string;
  /** Without it, what lies under the banner can be pressed and swiped through it. */
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
}

/** A small coloured pill with a word and an optional sign. */
export function BannerView({ text, image, imageTintColor, backgroundColor, ...frame }: Props) {
  const { height, borderRadius, imageSize, textStyle } = ComponentsStyle.instance.bannerView();
  const pill = (
    <View style={[styles.pill, { minHeight: height, borderRadius, backgroundColor }]}>
      {image !== undefined && (
        <PictureView
          source={image}
          resizeMode="contain"
          tintColor={imageTintColor}
          style={{ width: imageSize, height: imageSize }}
        />
      )}
      <TextView style={[styles.text, textStyle]}>{text}</TextView>
    </View>
  );
  return frame.onPress ? (
    <TouchableView {...frame} accessibilityLabel={text}>
      {pill}
    </TouchableView>
  ) : (
    <View pointerEvents="none" style={frame.style}>
      {pill}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x4,
    paddingHorizontal: constant.x10,
  },
  text: { flexShrink: 1 },
});
