import { type ImageRequireSource, StyleSheet } from 'react-native';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { HorizontalFeedItemView } from './HorizontalFeedItemView';

const { constant } = ApplicationConstraints;
const style = ComponentsStyle.instance.horizontalFeedsCell();

interface Props {
  model: HorizontalFeedPlaceholderView.Model;
  onPress(): void;
}

/** The place of something that is still to be caught, written or found. */
export function HorizontalFeedPlaceholderView({ model, onPress }: Props) {
  return (
    <TouchableView accessibilityLabel={model.title} onPress={onPress} style={styles.tile}>
      <PictureView source={model.image} resizeMode="contain" style={styles.image} />
      <TextView style={[styles.title, style.addTextStyle]}>{model.title}</TextView>
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: HorizontalFeedItemView.size,
    height: HorizontalFeedItemView.size,
    alignItems: 'center',
    justifyContent: 'center',
    gap: constant.x4,
    borderColor: style.borderColor,
    borderRadius: style.borderRadius,
    borderStyle: style.borderStyle,
    borderWidth: style.borderWidth,
  },
  image: { width: constant.x25, height: constant.x25 },
  title: { marginHorizontal: constant.x4 },
});

export namespace HorizontalFeedPlaceholderView {
  export interface Model {
    readonly title: string;
    readonly image: ImageRequireSource;
  }
}
