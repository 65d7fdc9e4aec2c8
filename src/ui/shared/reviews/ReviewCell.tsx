/*
 * Draws a review inside a RemarkRow: the stars, the text if there is any, and a strip of square
 * photos. The props are spread on to RemarkRow, which gets the callbacks of RemarkRow.Taps that
 * way. Presses on photos are handled here: renderThumbnail turns them into onPressImage with the
 * review's id and the photo's position.
 */
import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { TouchablePart } from '@/ui/kit/base/TouchablePart';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { RatingText } from '../parts/RatingText';
import { RemarkModel } from '../parts/RemarkModel';
import { RemarkRow } from '../parts/RemarkRow';

/** A review with its stars and photos. */
export class ReviewCell extends ModelCell<ReviewCell, ReviewCell.Props> {
  private readonly style = ComponentsStyle.instance.reviewView();

  /**
   * An arrow function, because render hands it to map on its own and it still needs this. The
   * spoken value is the index plus one: the first photo is announced as 1 but reported to
   * onPressImage as 0. Without onPressImage the part gets undefined in place of a handler.
   */
  private renderThumbnail = (image: FallbackImage, index: number) => {
    const { model, onPressImage } = this.props;
    const { imageSize, imageBorderRadius } = this.style;
    return (
      <TouchablePart
        key={index}
        accessibilityLabel={ApplicationLocalization.instance.imageAccessibilityLabel}
        aria-valuetext={String(index + 1)}
        onPress={onPressImage && (() => onPressImage(model.id, index))}
      >
        <LoadingImageView
          image={image}
          imageBackgroundColor={this.style.imageBackgroundColor}
          activityIndicatorColor={this.style.imageActivityIndicatorColor}
          style={{
            width: imageSize,
            height: imageSize,
            borderRadius: imageBorderRadius,
            overflow: 'hidden',
          }}
        />
      </TouchablePart>
    );
  };

  override render() {
    const { rating, text, images } = this.props.model;
    const { ratingImage, ratingStyle, textStyle, imageSize } = this.style;
    // The style follows the spread props and so wins over one among them. The conditions below
    // give real booleans, because React Native accepts neither a bare string nor a bare 0 inside a
    // View.
    return (
      <RemarkRow {...this.props} style={this.style}>
        <RatingText image={ratingImage} text={rating} style={ratingStyle} />
        {!!text && <TextView style={textStyle}>{text}</TextView>}
        {images.length > 0 && (
          <View style={[styles.thumbnails, { minHeight: imageSize }]}>
            {images.map(this.renderThumbnail)}
          </View>
        )}
      </RemarkRow>
    );
  }
}

const styles = StyleSheet.create({
  thumbnails: { flexDirection: 'row', gap: ApplicationConstraints.constant.x8 },
});

export namespace ReviewCell {
  export interface Props extends RemarkRow.Taps {
    model: Model;
    onPressImage?(id: string | undefined, index: number): void;
  }

  export class Model extends RemarkModel<ReviewCell> {
    /** The stars with one decimal. */
    readonly rating?: string;
    readonly images: FallbackImage[] = [];
  }
}
