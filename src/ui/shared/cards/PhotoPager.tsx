import { Fragment, type ReactElement, useReducer } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useScreenReader } from '@/platform/screenReader';
import { Pager } from '@/platform/views/Pager';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { PageIndicatorView } from './PageIndicatorView';

const { constant } = ApplicationConstraints;
const { colors } = ApplicationStyle;

interface Props {
  model: PhotoPager.Model;
  bounces: boolean;
  /** Puts a photo on its page. It is absent as long as nobody can come to the page. */
  renderPage(photo: ReactElement | undefined, index: number): ReactElement;
  style?: StyleProp<ViewStyle>;
}

/**
 * Photos side by side, one a page, with dots when there are several. Those beside the one in view
 * are loaded once somebody may turn to them.
 */
export function PhotoPager({ model: { images, state }, bounces, renderPage, style }: Props) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const isReadAloud = useScreenReader();
  // Photos may have been taken away since the page was chosen.
  const selectedImage = Math.max(0, Math.min(state.selectedImage, images.length - 1));
  const reach = state.reach ?? 0;
  const settle = (index: number) => {
    // What was loaded stays so.
    state.reach = reach + Math.abs(index - selectedImage);
    state.selectedImage = index;
    redraw();
  };
  /** The next swipe may begin before the last one has come to rest. */
  const reachFurther = () => {
    if (reach >= images.length - 1) return;
    state.reach = reach + 1;
    redraw();
  };
  return (
    <View
      style={style}
      onTouchStart={reachFurther}
      onPointerEnter={({ nativeEvent }) => {
        if (nativeEvent.pointerType === 'mouse') reachFurther();
      }}
      onFocus={reachFurther}
    >
      <Pager page={selectedImage} bounces={bounces} onSettle={settle} style={styles.pages}>
        {images.map((image, index) => (
          <Fragment key={index}>
            {renderPage(
              isReadAloud || Math.abs(index - selectedImage) <= reach ? (
                <LoadingImageView
                  image={image}
                  activityIndicatorColor={colors.primaryDarker}
                  imageBackgroundColor={colors.white}
                  style={styles.photo}
                />
              ) : undefined,
              index,
            )}
          </Fragment>
        ))}
      </Pager>
      {images.length > 1 && (
        <PageIndicatorView
          model={new PageIndicatorView.Model(images.length, selectedImage)}
          style={styles.dots}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pages: { flex: 1 },
  photo: { flex: 1 },
  dots: { position: 'absolute', bottom: constant.x8, alignSelf: 'center' },
});

export namespace PhotoPager {
  export interface Model {
    readonly images: FallbackImage[];
    /** Kept by the owner, for as long as the photos are to stay where the user has left them. */
    readonly state: State;
  }

  export interface State {
    selectedImage: number;
    /** So many photos to either side are loaded, too. */
    reach?: number;
  }
}
