import {
  ActivityIndicator,
  Animated,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { fade } from '../base/fade';
import { ModelView } from '../base/ModelView';
import { redraw } from '../base/redraw';
import type { SpokenProps } from '../base/SpokenProps';
import type { CompoundImage } from '../images/CompoundImage';
import { PictureView } from '../images/PictureView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ApplicationStyle } from '../styles/ApplicationStyle';
import { ButtonFrame } from './ButtonFrame';
import { LoadingButton } from './LoadingButton';

const { constant } = ApplicationConstraints;

/** Of the button's height. */
const IMAGE_SHARE = 0.62;

/** A picture and a title side by side. It keeps its size while busy, and can fade in and out. */
export class ImageTitleButton extends ModelView<ImageTitleButton, ImageTitleButton.Props> {
  private readonly opacity = new Animated.Value(this.props.model.isVisible ? 1 : 0);
  private isFadingOut = false;

  show(): void {
    const { model } = this.props;
    if (model.isVisible) return;
    redraw(model, { isVisible: true });
    fade(this.opacity, 1);
  }

  hide(): void {
    const { model } = this.props;
    if (!model.isVisible) return;
    this.isFadingOut = true;
    redraw(model, { isVisible: false });
    fade(this.opacity, 0, () => {
      this.isFadingOut = false;
      this.reload();
    });
  }

  override render() {
    const { model, style, ...button } = this.props;
    if (!model.isVisible && !this.isFadingOut) return null;
    const content = { opacity: model.isLoading ? 0 : 1 };
    const imageSize = sizeOfImage(style);
    return (
      <Animated.View
        aria-hidden={!model.isVisible}
        // Not "auto": in browsers that would undo the "none" of what is around it.
        pointerEvents={model.isVisible ? undefined : 'none'}
        style={[style, { opacity: this.opacity }]}
      >
        <ButtonFrame
          {...button}
          accessibilityLabel={button.accessibilityLabel ?? model.title?.text}
          model={model}
          style={styles.frame}
        >
          <View
            style={[
              styles.row,
              { marginStart: model.contentMarginStart, marginEnd: model.contentMarginEnd },
            ]}
          >
            {model.image && (
              <View style={[{ marginEnd: model.imageMarginEnd }, content]}>
                <PictureView
                  source={model.image.source}
                  resizeMode="contain"
                  tintColor={model.imageTintColor}
                  style={{ width: imageSize, height: imageSize }}
                />
              </View>
            )}
            {model.title?.textElement(content)}
            {model.isLoading && (
              <ActivityIndicator
                color={model.activityIndicatorColor}
                style={StyleSheet.absoluteFill}
              />
            )}
          </View>
        </ButtonFrame>
      </Animated.View>
    );
  }
}

/** In points: a share of the height isn't counted when the button is as wide as its content. */
function sizeOfImage(style: StyleProp<ViewStyle>): number {
  const { height } = StyleSheet.flatten(style) ?? {};
  return Math.round((typeof height === 'number' ? height : constant.x32) * IMAGE_SHARE);
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});

export namespace ImageTitleButton {
  export interface Props extends SpokenProps {
    model: Model;
    style?: StyleProp<ViewStyle>;
    onPress?(): void;
  }

  export class Model extends LoadingButton.Model {
    readonly image?: CompoundImage;
    readonly imageTintColor?: string;
    readonly imageMarginEnd: number = constant.x8;
    override readonly backgroundColor = ApplicationStyle.colors.transparent;
    override readonly borderRadius = constant.x4;
    readonly isVisible: boolean = true;
    viewInterface?: ImageTitleButton;
  }
}
