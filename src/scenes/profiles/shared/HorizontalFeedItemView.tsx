import { StyleSheet, View } from 'react-native';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';

const { constant } = ApplicationConstraints;
const style = ComponentsStyle.instance.horizontalFeedsCell();

/** Three tiles and the gaps between them fill the width. */
const SIZE = (constant.xScreenWidth - 2 * constant.x16 - 2 * constant.x8) / 3;
const LINE_HEIGHT = 14;
const LINES = Math.floor((SIZE - 2 * constant.x8) / LINE_HEIGHT);

interface Props {
  model: HorizontalFeedItemView.Model;
  onPress(id: string): void;
}

/** A catch, post or fishing spot as a small square: its first photo, or else what it says. */
export function HorizontalFeedItemView({ model, onPress }: Props) {
  const { id, title, image, showTrophy } = model;
  return (
    <TouchableView accessibilityLabel={title} onPress={() => onPress(id)} style={styles.tile}>
      {image ? (
        <LoadingImageView
          image={image}
          activityIndicatorColor={ApplicationStyle.colors.primaryDarker}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <TextView numberOfLines={LINES} style={styles.text}>
          {title}
        </TextView>
      )}
      {showTrophy && (
        <View style={styles.trophy}>
          <PictureView
            source={style.trophyImage}
            resizeMode="center"
            tintColor={style.trophyImageTintColor}
            style={styles.trophyImage}
          />
        </View>
      )}
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: SIZE,
    height: SIZE,
    borderRadius: style.borderRadius,
    overflow: 'hidden',
    backgroundColor: style.backgroundColor,
  },
  text: { ...style.descriptionTextStyle, lineHeight: LINE_HEIGHT, margin: constant.x8 },
  trophy: {
    position: 'absolute',
    top: constant.x4,
    end: constant.x4,
    width: constant.x25,
    height: constant.x25,
    borderRadius: constant.x25 / 2,
    backgroundColor: ApplicationStyle.colors.yellowDark,
  },
  trophyImage: { width: '100%', height: '100%' },
});

export namespace HorizontalFeedItemView {
  export const size = SIZE;

  export interface Model {
    readonly id: string;
    /** What it says, or else what it is. */
    readonly title: string;
    readonly image?: FallbackImage;
    /** For a personal record. */
    readonly showTrophy: boolean;
  }
}
