/*
 * Draws a review inside a RemarkRow: the stars, the text and, if the model asks for them, a strip
 * of photos. Taps take two ways to the optional delegate. RemarkRow names an event and report
 * turns that name into a delegate method, while a photo calls reviewViewOnPressImage directly and
 * adds its position. Both ways hand over this view and the model's id, which may be undefined.
 */
import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelView } from '@/ui/kit/base/ModelView';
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
export class ReviewView extends ModelView<ReviewView, ReviewView.Props> {
  private readonly style = ComponentsStyle.instance.reviewView();

  /**
   * Builds the method's name from the event: PressName becomes reviewViewOnPressName. With as
   * const the name keeps its literal type, so the compiler can check it against Delegate; the two
   * sets of names have to change together. A missing delegate or method is passed over in silence.
   */
  private report = (event: RemarkRow.Event) => {
    const { model, delegate } = this.props;
    delegate?.[`reviewViewOn${event}` as const]?.(this, model.id);
  };

  private renderThumbnail = (image: FallbackImage, index: number) => {
    const { model, delegate } = this.props;
    const { imageSize, imageBorderRadius } = this.style;
    return (
      <TouchablePart
        key={index}
        accessibilityLabel={ApplicationLocalization.instance.imageAccessibilityLabel}
        isDisabled={model.disableImages}
        onPress={() => delegate?.reviewViewOnPressImage?.(this, model.id, index)}
      >
        <LoadingImageView
          model={this.thumbnail(image)}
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

  /**
   * Makes a new model on each call, once per photo and render, so nothing set on it later outlasts
   * the next render.
   */
  private thumbnail(image: FallbackImage): LoadingImageView.Model {
    return Object.assign(new LoadingImageView.Model(image, false), {
      imageBackgroundColor: this.style.imageBackgroundColor,
      activityIndicatorColor: this.style.imageActivityIndicatorColor,
    });
  }

  /**
   * The strip depends on showImages and not on the number of photos: switched on with an empty
   * list, it still takes up imageSize in height.
   */
  override render() {
    const { model } = this.props;
    const { ratingImage, ratingStyle, textStyle, imageSize } = this.style;
    return (
      <RemarkRow model={model} style={this.style} report={this.report}>
        <RatingText image={ratingImage} text={model.rating} style={ratingStyle} />
        {!!model.text && <TextView style={textStyle}>{model.text}</TextView>}
        {model.showImages && (
          <View style={[styles.thumbnails, { minHeight: imageSize }]}>
            {model.images.map(this.renderThumbnail)}
          </View>
        )}
      </RemarkRow>
    );
  }
}

const styles = StyleSheet.create({
  thumbnails: { flexDirection: 'row', gap: ApplicationConstraints.constant.x8 },
});

export namespace ReviewView {
  export interface Props {
    model: Model;
    delegate?: Delegate;
  }

  type OnPress = (view: ReviewView, id: string | undefined) => void;

  export interface Delegate {
    reviewViewOnPressContainer?: OnPress;
    reviewViewOnPressAvatar?: OnPress;
    reviewViewOnPressName?: OnPress;
    reviewViewOnPressMore?: OnPress;
    reviewViewOnPressImage?(view: ReviewView, id: string | undefined, index: number): void;
  }

  export class Model extends RemarkModel {
    /** The stars with one decimal. */
    rating?: string;
    images: FallbackImage[] = [];
    showImages = false;
    /**
     * The photos stay in view, but their touchable parts are disabled.
     */
    disableImages = false;
    override viewInterface?: ReviewView;
  }
}
