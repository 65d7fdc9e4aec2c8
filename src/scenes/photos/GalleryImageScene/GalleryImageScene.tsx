import { Component } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SceneTag } from '@/core/SceneTag';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { NavigationManager } from '@/navigation/NavigationManager';
import type { SceneProps } from '@/navigation/SceneProps';
import { CompoundImage } from '@/ui/kit/images/CompoundImage';
import { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { ImageButton } from '@/ui/kit/images/ImageButton';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { GalleryImageSliderView } from './GalleryImageSliderView';
import { GalleryImageStyle } from './GalleryImageStyle';

const { constant } = ApplicationConstraints;

/** Photos over the whole screen. */
export class GalleryImageScene
  extends Component<GalleryImageScene.Props>
  implements GalleryImageSliderView.Delegate
{
  static readonly TAG = SceneTag.GalleryImageScene;

  private readonly style = GalleryImageStyle.instance;
  private readonly router = new NavigationManager(this.props.navigation);
  private readonly closeButton = new ImageButton.Model();

  constructor(props: GalleryImageScene.Props) {
    super(props);
    const icon = new FallbackImage(new CompoundImage(this.style.closeImage, 'contain'), []);
    this.closeButton.image = new LoadingImageView.Model(icon, false);
    Object.assign(props.model.imageSlider, {
      images: props.route.params.images,
      selectedImage: props.route.params.selectedIndex,
    });
  }

  galleryImageSliderViewOnScrollImage(view: GalleryImageSliderView, index: number): void {
    this.props.model.imageSlider.selectedImage = index;
    view.reload();
  }

  override render() {
    return (
      <SafeAreaView style={styles.screen}>
        <StatusBar
          barStyle="dark-content"
          backgroundColor={this.style.statusBarBackgroundColor}
          animated
          showHideTransition="fade"
        />
        <View style={styles.content}>
          <GalleryImageSliderView
            model={this.props.model.imageSlider}
            delegate={this}
            style={styles.content}
          />
          <ImageButton
            model={this.closeButton}
            accessibilityLabel={ApplicationLocalization.instance.closeAccessibilityLabel}
            onPress={() => this.router.navigateBack()}
            style={styles.close}
          />
        </View>
      </SafeAreaView>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flex: 1 },
  close: {
    position: 'absolute',
    top: constant.x16,
    start: constant.x16,
    width: constant.x40,
    height: constant.x40,
  },
});

export namespace GalleryImageScene {
  export type Props = SceneProps<SceneTag.GalleryImageScene, Model>;

  export class Model {
    readonly imageSlider = new GalleryImageSliderView.Model();
  }
}
