/*
 * Draws a share button with a text beside it, both of which can come and go by animation.
 * Visibility is kept in two forms: flags in the model, which switch touch and accessibility at
 * once, and animated values in the view, which set what the eye sees while it catches up. The
 * methods that show and hide compare with the flag first, then redraw, then animate, so a repeated
 * call does nothing. Button and text share one onPress.
 */
import { Animated, Easing, StyleSheet } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { hasNativeAnimations } from '@/platform/views/animations';
import { fade } from '@/ui/kit/base/fade';
import { ModelView } from '@/ui/kit/base/ModelView';
import { redraw } from '@/ui/kit/base/redraw';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { TextView } from '@/ui/kit/text/TextView';
import { FeedLocalization } from './FeedLocalization';
import { FeedStyle } from './FeedStyle';

const { constant } = ApplicationConstraints;
const style = FeedStyle.instance.floatingButton;

/** How far the text slides out from behind the button. */
const SLIDE = constant.x100 + constant.x8;
/**
 * In milliseconds. The fade takes half as long as the slide, so a leaving text is fully
 * transparent at 500 and moves on unseen until 1000.
 */
const SLIDE_DURATION = 1_000;
const FADE_DURATION = 500;

/** The invitation of others to the app, at the lower corner of the feed. */
export class FeedFloatingButton extends ModelView<FeedFloatingButton, FeedFloatingButton.Props> {
  /**
   * These starting values match the defaults of the Model below: button opaque, text transparent
   * and moved aside. Change one side and the other has to follow.
   */
  private readonly opacity = new Animated.Value(1);
  private readonly textOpacity = new Animated.Value(0);
  private readonly textOffset = new Animated.Value(SLIDE);

  show() {
    const { model } = this.props;
    if (model.isVisible) return;
    redraw(model, { isVisible: true });
    fade(this.opacity, 1);
  }

  /** It is gone for the finger at once, for the eye when it has faded. */
  hide() {
    const { model } = this.props;
    if (!model.isVisible) return;
    redraw(model, { isVisible: false });
    fade(this.opacity, 0);
  }

  showText() {
    this.slideText(true);
  }

  hideText() {
    this.slideText(false);
  }

  /**
   * Serves both directions. For true the offset runs from SLIDE to 0 with a bounce and the opacity
   * from 0 to 1; for false both run back, without the bounce. A new timing on an Animated.Value
   * stops the one still running there, so a call in the middle of a slide goes on from where the
   * text is.
   */
  private slideText(isVisible: boolean) {
    const { model } = this.props;
    if (model.isTextVisible === isVisible) return;
    // Set before the animation starts, so that the next call is compared with where the text is
    // going and not with where it is.
    redraw(model, { isTextVisible: isVisible });
    // Only opacity and transform are animated, which the native driver can handle; it can't
    // animate layout properties such as width.
    Animated.parallel([
      Animated.timing(this.textOffset, {
        toValue: isVisible ? 0 : SLIDE,
        duration: SLIDE_DURATION,
        easing: isVisible ? Easing.bounce : undefined,
        useNativeDriver: hasNativeAnimations,
      }),
      Animated.timing(this.textOpacity, {
        toValue: isVisible ? 1 : 0,
        duration: FADE_DURATION,
        useNativeDriver: hasNativeAnimations,
      }),
    ]).start();
  }

  override render() {
    const { model, onPress } = this.props;
    const { shareAccessibilityLabel, feedShareAccessibilityLabel } =
      ApplicationLocalization.instance;
    // With box-none the row itself takes no touches, so those between its children reach the list,
    // while none shuts out the children too. The hidden text still has its place in the row, as a
    // transform doesn't change the layout, so it needs pointerEvents of its own or it would take
    // presses unseen.
    return (
      <Animated.View
        accessibilityLabel={feedShareAccessibilityLabel}
        aria-hidden={!model.isVisible}
        pointerEvents={model.isVisible ? 'box-none' : 'none'}
        style={[styles.row, { opacity: this.opacity }]}
      >
        <Animated.View
          aria-hidden={!model.isTextVisible}
          pointerEvents={model.isTextVisible ? 'auto' : 'none'}
          style={{ opacity: this.textOpacity, transform: [{ translateX: this.textOffset }] }}
        >
          <TouchableView onPress={onPress} style={styles.text}>
            <TextView style={style.textStyle}>
              {FeedLocalization.instance.floatingButtonText}
            </TextView>
          </TouchableView>
        </Animated.View>
        <TouchableView
          accessibilityLabel={shareAccessibilityLabel}
          aria-valuetext={FeedLocalization.instance.floatingButtonText}
          onPress={onPress}
          style={styles.button}
        >
          <PictureView source={style.image} resizeMode="center" tintColor={style.imageTintColor} />
        </TouchableView>
      </Animated.View>
    );
  }
}

/**
 * The row is anchored by end, not right, so it changes sides in a right-to-left layout.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: constant.x16,
    end: constant.x16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
  },
  text: {
    backgroundColor: style.textBackgroundColor,
    borderRadius: constant.x16,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x8,
  },
  button: {
    width: constant.x50,
    height: constant.x50,
    borderRadius: style.imageBorderRadius,
    backgroundColor: style.imageBackgroundColor,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

export namespace FeedFloatingButton {
  export interface Props {
    model: Model;
    onPress(): void;
  }
  export class Model {
    readonly isVisible: boolean = true;
    readonly isTextVisible: boolean = false;
    viewInterface?: FeedFloatingButton;
  }
}
