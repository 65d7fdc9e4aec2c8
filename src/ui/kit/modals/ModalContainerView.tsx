import { Component, type ReactElement } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { fade } from '../base/fade';

/** Fades a modal in and out over the screen that hosts it. Hidden, it draws nothing. */
export abstract class ModalContainerView<Model extends { isVisible: boolean }> extends Component {
  private readonly opacity = new Animated.Value(0);
  private shown: Model | null = null;

  protected abstract renderModal(model: Model): ReactElement;

  /** Shows this content, in place of what may be there. */
  protected show(model: Model): void {
    this.shown = model;
    this.shown.isVisible = true;
    this.forceUpdate();
    fade(this.opacity, 1);
  }

  protected dismiss(): void {
    if (!this.shown?.isVisible) return;
    this.shown.isVisible = false;
    this.forceUpdate();
    fade(this.opacity, 0, () => {
      // Something else may have been shown while this was fading.
      if (this.shown?.isVisible) return;
      this.shown = null;
      this.forceUpdate();
    });
  }

  override render() {
    if (!this.shown) return null;
    return (
      <Animated.View
        accessibilityViewIsModal
        // What is fading out does nothing when tapped, nor does what lies below it.
        pointerEvents={this.shown.isVisible ? 'auto' : 'box-only'}
        style={[StyleSheet.absoluteFill, { opacity: this.opacity }]}
      >
        {this.renderModal(this.shown)}
      </Animated.View>
    );
  }
}
