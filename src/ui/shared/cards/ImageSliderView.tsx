import { Component, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { PhotoPager } from './PhotoPager';

/** A strip of photos to swipe through. */
export class ImageSliderView extends Component<ImageSliderView.Props> {
  private readonly select = (index: number) => {
    this.props.model.state.selectedImage = index;
    this.forceUpdate();
  };

  private renderPage = (photo: ReactElement, index: number) => (
    <TouchableView
      accessibilityRole="image"
      accessibilityLabel={ApplicationLocalization.instance.imageAccessibilityLabel}
      aria-valuetext={this.props.model.images.length > 1 ? String(index + 1) : undefined}
      activeOpacity={0.9}
      onPress={() => this.props.onPressImage(index)}
      style={styles.page}
    >
      {photo}
    </TouchableView>
  );

  override render() {
    const { model, style } = this.props;
    const { images, state } = model;
    return (
      <PhotoPager
        model={{ images, selectedImage: state.selectedImage }}
        bounces
        onSettle={this.select}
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
    onPressImage(index: number): void;
    style?: StyleProp<ViewStyle>;
  }

  export interface Model {
    images: FallbackImage[];
    /** Kept by the owner, for as long as the photos are to stay where the user has left them. */
    state: { selectedImage: number };
  }
}
