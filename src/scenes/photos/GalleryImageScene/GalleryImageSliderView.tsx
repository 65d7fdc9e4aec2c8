import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ZoomableView } from '@/platform/views/ZoomableView';
import { ModelView } from '@/ui/kit/base/ModelView';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { PhotoPager } from '@/ui/shared/cards/PhotoPager';

/** Photos to swipe through, and to look at closely. */
export class GalleryImageSliderView extends ModelView<
  GalleryImageSliderView,
  GalleryImageSliderView.Props
> {
  private renderPage = (photo: ReactElement) => (
    <ZoomableView minimumZoom={1} maximumZoom={10} zoomStep={0.5} style={styles.page}>
      {photo}
    </ZoomableView>
  );

  override render() {
    const { model, delegate, style } = this.props;
    return (
      <PhotoPager
        model={model}
        bounces={false}
        onSettle={(index) => delegate?.galleryImageSliderViewOnScrollImage(this, index)}
        renderPage={this.renderPage}
        style={style}
      />
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });

export namespace GalleryImageSliderView {
  export interface Props {
    model: Model;
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate {
    galleryImageSliderViewOnScrollImage(view: GalleryImageSliderView, index: number): void;
  }

  export class Model {
    images: FallbackImage[] = [];
    selectedImage = 0;
    viewInterface?: GalleryImageSliderView;
  }
}
