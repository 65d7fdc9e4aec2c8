import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { TouchablePart } from '../base/TouchablePart';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';
import type { FallbackImage } from './FallbackImage';
import { ImageButton } from './ImageButton';
import { LoadingImageView } from './LoadingImageView';
import { PictureView } from './PictureView';

interface Props {
  model: AvatarImageView.Model;
  onPress?(): void;
  /** With it, a button for another picture lies on the edge. */
  onPressEdit?(): void;
}

/** A round picture or initials, with the badge of a level if there is one. */
export function AvatarImageView({ model, onPress, onPressEdit }: Props) {
  const style = ComponentsStyle.instance.avatarImageView();
  const { avatarImageAccessibilityLabel, editTitle } = ApplicationLocalization.instance;
  const { dimension, initials, levelImage, borderColor, borderWidth } = model;
  return (
    <View style={square(dimension.size)}>
      <TouchablePart
        accessibilityLabel={avatarImageAccessibilityLabel}
        aria-valuetext={model.name}
        onPress={onPress}
        style={[
          styles.disc,
          square(dimension.size),
          {
            borderRadius: dimension.borderRadius,
            backgroundColor: model.backgroundColor ?? style.backgroundColor,
            borderColor,
            borderWidth,
          },
        ]}
      >
        {initials === undefined ? (
          <LoadingImageView
            image={model.image}
            imageBackgroundColor={style.avatarImageBackgroundColor}
            activityIndicatorColor={style.avatarImageActivityIndicatorColor}
            borderRadius={dimension.borderRadius}
            borderColor={borderColor}
            borderWidth={borderWidth}
            style={square(dimension.size)}
          />
        ) : (
          <TextView style={style.initialsTextStyle(dimension.initialsFontSize)}>
            {initials}
          </TextView>
        )}
        {levelImage !== undefined && (
          <PictureView
            source={levelImage}
            resizeMode="contain"
            style={[styles.corner, square(dimension.levelSize)]}
          />
        )}
      </TouchablePart>
      {onPressEdit && (
        <ImageButton
          image={style.editImage}
          accessibilityLabel={editTitle}
          aria-valuetext={avatarImageAccessibilityLabel}
          onPress={onPressEdit}
          style={[styles.corner, square(dimension.editSize)]}
        />
      )}
    </View>
  );
}

function square(size: number) {
  return { width: size, height: size };
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
  corner: { position: 'absolute', bottom: 0, end: 0 },
});

export namespace AvatarImageView {
  export class Model {
    /** Whose picture it is, for screen readers. */
    readonly name?: string;
    readonly backgroundColor?: string;
    readonly borderColor?: string;
    readonly borderWidth: number = 0;
    readonly levelImage?: ImageRequireSource;
    /** In place of the picture. */
    readonly initials?: string;

    constructor(
      readonly dimension: ComponentsStyle.AvatarImageView.Dimension,
      readonly image: FallbackImage,
    ) {}
  }
}
