import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelView } from '@/ui/kit/base/ModelView';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { LoadingButton } from '@/ui/kit/buttons/LoadingButton';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { SeparatorCell } from '@/ui/kit/lists/SeparatorCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { detailsButton } from '@/ui/shared/parts/detailsButton';

const { constant } = ApplicationConstraints;
const { colors, fonts, images } = ApplicationStyle;

/** Floats above the foot of a map and says what is selected there. */
export class MapCardView extends ModelView<MapCardView, MapCardView.Props> {
  /** How much of the map's foot it covers, in points, with some air above it. */
  static readonly reach = 160;

  private readonly detailsButton = detailsButton(
    ApplicationLocalization.instance.detailsTitle,
    textStyle(colors.primaryDarker, fonts.bold, 13, 'center'),
  );

  override render() {
    const { model, onPressClose, onPressDetails } = this.props;
    if (!model.content) return null;
    const { pinImage, title, image, showNameBadge, name } = model.content;
    return (
      <View style={styles.card}>
        <View style={styles.line}>
          <PictureView source={pinImage} resizeMode="contain" style={styles.pin} />
          <TextView style={[styles.text, styles.title]}>{title}</TextView>
          <TouchableView
            accessibilityLabel={ApplicationLocalization.instance.closeAccessibilityLabel}
            onPress={onPressClose}
            hitSlop={constant.x8}
            style={styles.close}
          >
            <PictureView source={images.smallCloseIcon} />
          </TouchableView>
        </View>
        <SeparatorCell />
        <View style={styles.line}>
          <LoadingImageView
            image={image}
            imageBackgroundColor={colors.grayLighter}
            activityIndicatorColor={colors.primaryDarker}
            borderRadius={constant.x8}
            style={styles.picture}
          />
          {showNameBadge && <PictureView source={images.verifiedBadgeIcon} />}
          <TextView numberOfLines={2} style={[styles.text, styles.name]}>
            {name}
          </TextView>
          <LoadingButton
            model={this.detailsButton}
            onPress={onPressDetails}
            style={styles.details}
          />
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    start: constant.x16,
    end: constant.x16,
    bottom: constant.x32,
    gap: constant.x8,
    paddingVertical: constant.x8,
    borderRadius: constant.x8,
    backgroundColor: colors.white,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    paddingHorizontal: constant.x16,
  },
  pin: { width: constant.x20, height: constant.x20 },
  text: { flex: 1 },
  title: textStyle(colors.primaryDark, fonts.medium, 15),
  name: textStyle(colors.primaryDarker, fonts.semiBold, 15),
  close: {
    width: constant.x32,
    height: constant.x32,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: constant.x50, height: constant.x50 },
  details: { height: constant.x32 },
});

export namespace MapCardView {
  export interface Props {
    model: Model;
    onPressClose(): void;
    onPressDetails(): void;
  }

  export interface Content {
    pinImage: ImageRequireSource;
    title: string;
    image: FallbackImage;
    showNameBadge: boolean;
    name: string | undefined;
  }

  export class Model {
    /** Without it nothing is selected, or its card was closed. */
    readonly content?: Content;
    viewInterface?: MapCardView;
  }
}
