import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelView } from '@/ui/kit/base/ModelView';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { PhotoPager } from './PhotoPager';

/** A strip of photos to swipe through. Its owner keeps the selected one. */
export class ImageSliderView extends ModelView<ImageSliderView, ImageSliderView.Props> {
  private renderPage = (photo: ReactElement, index: number) => (
    <TouchableView
      accessibilityRole="image"
      accessibilityLabel={ApplicationLocalization.instance.imageAccessibilityLabel}
      activeOpacity={0.9}
      onPress={() => this.props.delegate?.imageSliderViewOnPressImage?.(this, index)}
      style={styles.page}
    >
      {photo}
    </TouchableView>
  );

  override render() {
    const { model, delegate, style } = this.props;
    return (
      <PhotoPager
        model={model}
        bounces
        onSettle={(index) => delegate?.imageSliderViewOnScrollImage?.(this, index)}
        renderPage={this.renderPage}
        style={style}
      />
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });

export namespace ImageSliderView {
  export interface Props {
    model: Model;
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate {
    imageSliderViewOnPressImage?(view: ImageSliderView, index: number): void;
    /** A swipe came to rest on another photo than the selected one. */
    imageSliderViewOnScrollImage?(view: ImageSliderView, index: number): void;
  }

  export class Model {
    viewInterface?: ImageSliderView;

    constructor(
      public images: FallbackImage[],
      public selectedImage: number,
    ) {}

    updateWith(other: Model | undefined): void {
      if (!other) return;
      this.images = other.images;
      this.selectedImage = other.selectedImage;
    }
  }
}
