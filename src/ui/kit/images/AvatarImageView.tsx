import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { copyFields } from '@/core/helpers/copyFields';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelView } from '../base/ModelView';
import { TouchablePart } from '../base/TouchablePart';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';
import type { FallbackImage } from './FallbackImage';
import { ImageButton } from './ImageButton';
import { LoadingImageView } from './LoadingImageView';
import { PictureView } from './PictureView';

/** A round picture or initials, with an optional level badge and edit button. */
export class AvatarImageView extends ModelView<AvatarImageView, AvatarImageView.Props> {
  private readonly style = ComponentsStyle.instance.avatarImageView();

  private renderPicture() {
    const { image, dimension, borderColor, borderWidth } = this.props.model;
    const picture = new LoadingImageView.Model(image, false);
    picture.borderRadius = dimension.borderRadius;
    picture.imageBackgroundColor = this.style.avatarImageBackgroundColor;
    picture.activityIndicatorColor = this.style.avatarImageActivityIndicatorColor;
    picture.borderColor = borderColor;
    picture.borderWidth = borderWidth;
    return <LoadingImageView model={picture} style={square(dimension.size)} />;
  }

  override render() {
    const { model, delegate } = this.props;
    const { avatarImageAccessibilityLabel, editTitle } = ApplicationLocalization.instance;
    const { dimension } = model;
    return (
      <View style={square(dimension.size)}>
        <TouchablePart
          accessibilityLabel={avatarImageAccessibilityLabel}
          aria-valuetext={model.name}
          isDisabled={model.isDisabled}
          onPress={() => delegate?.avatarImageViewOnPress?.(this)}
          style={[
            styles.disc,
            square(dimension.size),
            {
              borderRadius: dimension.borderRadius,
              backgroundColor: model.backgroundColor ?? this.style.backgroundColor,
              borderColor: model.borderColor,
              borderWidth: model.borderWidth,
            },
          ]}
        >
          {model.showInitials ? (
            <TextView style={this.style.initialsTextStyle(dimension.initialsFontSize)}>
              {model.initials}
            </TextView>
          ) : (
            this.renderPicture()
          )}
          {model.showLevel && (
            <PictureView
              source={model.levelImage}
              resizeMode="contain"
              style={[styles.corner, square(dimension.levelSize)]}
            />
          )}
        </TouchablePart>
        {model.showEditButton && (
          <ImageButton
            image={this.style.editImage}
            accessibilityLabel={editTitle}
            aria-valuetext={avatarImageAccessibilityLabel}
            onPress={() => delegate?.avatarImageViewOnPressEdit?.(this)}
            style={[styles.corner, square(dimension.editSize)]}
          />
        )}
      </View>
    );
  }
}

function square(size: number) {
  return { width: size, height: size };
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
  corner: { position: 'absolute', bottom: 0, end: 0 },
});

export namespace AvatarImageView {
  export interface Props {
    model: Model;
    delegate?: Delegate;
  }

  export interface Delegate {
    avatarImageViewOnPress?(view: AvatarImageView): void;
    avatarImageViewOnPressEdit?(view: AvatarImageView): void;
  }

  export class Model {
    /** Whose picture it is, for screen readers. */
    name?: string;
    isDisabled = false;
    backgroundColor?: string;
    borderColor?: string;
    borderWidth = 0;
    showLevel = false;
    levelImage?: ImageRequireSource;
    showEditButton = false;
    showInitials = false;
    initials?: string;
    viewInterface?: AvatarImageView;

    constructor(
      public dimension: ComponentsStyle.AvatarImageView.Dimension,
      public image: FallbackImage,
    ) {}

    updateWith(other: Model | undefined): void {
      copyFields(this, other, { viewInterface: this.viewInterface });
    }
  }
}
