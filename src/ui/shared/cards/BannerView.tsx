import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelView } from '@/ui/kit/base/ModelView';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import type { PictureSource } from '@/ui/kit/images/CompoundImage';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';

const { constant } = ApplicationConstraints;

/** A small coloured pill with a word and an optional sign. */
export class BannerView extends ModelView<BannerView, BannerView.Props> {
  private readonly style = ComponentsStyle.instance.bannerView();

  private renderContent() {
    const { text, image, imageTintColor, backgroundColor } = this.props.model;
    const { height, borderRadius, imageSize, textStyle } = this.style;
    return (
      <View style={[styles.pill, { minHeight: height, borderRadius, backgroundColor }]}>
        {image !== undefined && (
          <PictureView
            source={image}
            resizeMode="contain"
            tintColor={imageTintColor}
            style={{ width: imageSize, height: imageSize }}
          />
        )}
        <TextView style={[styles.text, textStyle]}>{text}</TextView>
      </View>
    );
  }

  override render() {
    const { model, style, onPressContainer } = this.props;
    // What lies under a disabled banner can be pressed and swiped through it.
    if (model.isDisabled) {
      return (
        <View pointerEvents="none" style={style}>
          {this.renderContent()}
        </View>
      );
    }
    return (
      <TouchableView accessibilityLabel={model.text} onPress={onPressContainer} style={style}>
        {this.renderContent()}
      </TouchableView>
    );
  }
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x4,
    paddingHorizontal: constant.x10,
  },
  text: { flexShrink: 1 },
});

export namespace BannerView {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
    onPressContainer?(): void;
  }

  export class Model {
    isDisabled = false;
    text?: string;
    image?: PictureSource;
    imageTintColor?: string;
    backgroundColor?: string;
    viewInterface?: BannerView;
  }
}
