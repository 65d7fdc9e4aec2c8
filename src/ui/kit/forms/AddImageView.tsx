import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { reach } from '../base/reach';
import { TouchableView } from '../base/TouchableView';
import type { FallbackImage } from '../images/FallbackImage';
import { ImageButton } from '../images/ImageButton';
import { LoadingImageView } from '../images/LoadingImageView';
import { PictureView } from '../images/PictureView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';

const { constant } = ApplicationConstraints;
const style = ComponentsStyle.instance.addImageView();

interface Props {
  /** Its place among the others, from 1 on. */
  number: number;
  image: FallbackImage | undefined;
  onPress(): void;
  onPressDelete(): void;
}

/** The place of one photo in a form. */
export function AddImageView({ number, image, onPress, onPressDelete }: Props) {
  const { addImageTitle, imageAccessibilityLabel, deleteTitle } = ApplicationLocalization.instance;
  if (!image) {
    return (
      <View style={styles.slot}>
        <TouchableView
          accessibilityLabel={addImageTitle}
          aria-valuetext={String(number)}
          onPress={onPress}
          style={[styles.content, styles.free]}
        >
          <PictureView source={style.addImage} resizeMode="contain" style={styles.icon} />
          <TextView style={style.addTextStyle}>{addImageTitle}</TextView>
        </TouchableView>
      </View>
    );
  }
  return (
    <View style={styles.slot}>
      <TouchableView
        accessibilityLabel={imageAccessibilityLabel}
        aria-valuetext={String(number)}
        onPress={onPress}
        style={styles.content}
      >
        <LoadingImageView
          image={image}
          imageBackgroundColor={style.imageBackgroundColor}
          borderRadius={style.borderRadius}
          style={styles.photo}
        />
      </TouchableView>
      <ImageButton
        image={style.deleteImage}
        resizeMode="center"
        accessibilityLabel={deleteTitle}
        aria-valuetext={`${imageAccessibilityLabel} ${number}`}
        onPress={onPressDelete}
        style={styles.delete}
        touchStyle={styles.deleteReach}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { flex: 1, aspectRatio: 1 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  free: {
    borderColor: style.borderColor,
    borderWidth: style.borderWidth,
    borderStyle: style.borderStyle,
    borderRadius: style.borderRadius,
  },
  photo: { width: '100%', height: '100%' },
  icon: { width: constant.x25, height: constant.x25 },
  delete: {
    position: 'absolute',
    top: constant.x4,
    end: constant.x4,
    width: constant.x25,
    height: constant.x25,
  },
  // Up to the photo's corner, and further into it: a tap beside the cross is meant for it.
  deleteReach: {
    ...reach({ top: constant.x4, bottom: constant.x16, horizontal: constant.x4 }),
    paddingStart: constant.x16,
    marginStart: -constant.x16,
  },
});
