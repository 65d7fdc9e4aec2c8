import { Fragment, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Pager } from '@/platform/views/Pager';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { PageIndicatorView } from './PageIndicatorView';

const { constant } = ApplicationConstraints;
const { colors } = ApplicationStyle;

interface Props {
  model: { images: FallbackImage[]; selectedImage: number };
  bounces: boolean;
  onSettle(index: number): void;
  /** Puts a photo on its page. */
  renderPage(photo: ReactElement, index: number): ReactElement;
  style?: StyleProp<ViewStyle>;
}

/** Photos side by side, one a page, with dots when there are several. */
export function PhotoPager({ model, bounces, onSettle, renderPage, style }: Props) {
  const { images } = model;
  // Photos may have been taken away since the page was chosen.
  const selectedImage = Math.max(0, Math.min(model.selectedImage, images.length - 1));
  return (
    <View style={style}>
      <Pager
        page={selectedImage}
        pageWidth={constant.xScreenWidth}
        bounces={bounces}
        onSettle={onSettle}
        style={styles.pages}
      >
        {images.map((image, index) => (
          <Fragment key={index}>
            {renderPage(
              <LoadingImageView
                image={image}
                activityIndicatorColor={colors.primaryDarker}
                imageBackgroundColor={colors.white}
                style={styles.photo}
              />,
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
