import { Component, type ReactElement } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { fill } from '@/core/helpers/fill';
import { SceneTag } from '@/core/SceneTag';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { NavigationManager } from '@/navigation/NavigationManager';
import type { SceneProps } from '@/navigation/SceneProps';
import { ZoomableView } from '@/platform/views/ZoomableView';
import { ImageButton } from '@/ui/kit/images/ImageButton';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { PhotoPager } from '@/ui/shared/cards/PhotoPager';
import { GalleryImageStyle } from './GalleryImageStyle';

const { constant } = ApplicationConstraints;

/** Photos over the whole screen, to swipe through, and to look at closely. */
export class GalleryImageScene extends Component<GalleryImageScene.Props> {
  static readonly TAG = SceneTag.GalleryImageScene;

  private readonly style = GalleryImageStyle.instance;
  private readonly router = new NavigationManager(this.props.navigation);

  private readonly photos = {
    images: this.props.route.params.images,
    state: fill(this.props.model.state, { selectedImage: this.props.route.params.selectedIndex }),
  };

  private renderPage(photo: ReactElement | undefined, index: number) {
    return (
      <ZoomableView minimumZoom={1} maximumZoom={10} zoomStep={0.5} style={styles.content}>
        <View
          accessible
          accessibilityRole="image"
          accessibilityLabel={ApplicationLocalization.instance.imageAccessibilityLabel}
          aria-valuetext={String(index + 1)}
          style={styles.content}
        >
          {photo}
        </View>
      </ZoomableView>
    );
  }

  override render() {
    return (
      <SafeAreaView style={styles.content}>
        <StatusBar barStyle="dark-content" animated showHideTransition="fade" />
        <View style={styles.content}>
          <PhotoPager
            model={this.photos}
            bounces={false}
            renderPage={this.renderPage}
            style={styles.content}
          />
          <ImageButton
            image={this.style.closeImage}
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
    /** Who opens photos is about to swipe. */
    readonly state: PhotoPager.State = { selectedImage: 0, reach: 1 };
  }
}
