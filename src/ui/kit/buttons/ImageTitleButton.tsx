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
import type { CompoundImage } from '../images/CompoundImage';
import { PictureView } from '../images/PictureView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ApplicationStyle } from '../styles/ApplicationStyle';
import type { AttributedText } from '../text/AttributedText';
import { ButtonFrame } from './ButtonFrame';

const { constant, multiplier } = ApplicationConstraints;

/** A picture and a title side by side. It keeps its size while busy, and can fade in and out. */
export class ImageTitleButton extends ModelView<ImageTitleButton, ImageTitleButton.Props> {
  private readonly opacity = new Animated.Value(this.props.model.isVisible ? 1 : 0);
  private isAnimating = false;

  show(): void {
    const { model } = this.props;
    if (this.isAnimating || model.isVisible) return;
    this.isAnimating = true;
    model.isVisible = true;
    this.reload();
    fade(this.opacity, 1, () => {
      this.isAnimating = false;
    });
  }

  hide(): void {
    const { model } = this.props;
    if (this.isAnimating || !model.isVisible) return;
    this.isAnimating = true;
    // It stays on screen while it fades.
    model.isVisible = false;
    fade(this.opacity, 0, () => {
      this.isAnimating = false;
      this.reload();
    });
  }

  override render() {
    const { model, style, accessibilityLabel, onPress } = this.props;
    if (!model.isVisible) return null;
    const content = { opacity: model.isLoading ? 0 : 1 };
    return (
      <Animated.View style={[style, { opacity: this.opacity }]}>
        <ButtonFrame
          model={model}
          backgroundImage={model.backgroundImage}
          accessibilityLabel={accessibilityLabel ?? model.title?.text}
          onPress={onPress}
          style={styles.frame}
        >
          <View
            style={[
              styles.row,
              { marginStart: model.contentMarginStart, marginEnd: model.contentMarginEnd },
            ]}
          >
            {model.image && (
              <View style={[styles.image, content]}>
                <PictureView
                  source={model.image.source}
                  resizeMode="contain"
                  tintColor={model.imageTintColor}
                  style={styles.filled}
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

const styles = StyleSheet.create({
  frame: { flex: 1 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  image: { height: multiplier.x62, aspectRatio: 1, marginEnd: constant.x8 },
  filled: { width: multiplier.x100, height: multiplier.x100 },
});

export namespace ImageTitleButton {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
    accessibilityLabel?: string;
    onPress?(): void;
  }

  export class Model {
    image?: CompoundImage;
    imageTintColor?: string;
    title?: AttributedText;
    backgroundColor = ApplicationStyle.colors.transparent;
    borderColor = ApplicationStyle.colors.black;
    borderWidth = 0;
    borderRadius = ApplicationConstraints.constant.x4;
    borderStyle?: 'solid' | 'dashed';
    backgroundImage?: CompoundImage;
    activityIndicatorColor = ApplicationStyle.colors.white;
    isDisabled = false;
    isLoading = false;
    isVisible = true;
    contentMarginStart?: number;
    contentMarginEnd?: number;
    viewInterface?: ImageTitleButton;
  }
}
