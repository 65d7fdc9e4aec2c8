import { Component, type ReactElement } from 'react';
import { Animated, Keyboard, StyleSheet } from 'react-native';
import { observeBackKey } from '@/platform/backKey';
import type { Stop } from '@/platform/stop.types';
import { fade } from '../base/fade';

/** Fades a modal in and out over the screen that hosts it. Hidden, it draws nothing. */
export abstract class ModalContainerView<Model extends { isVisible: boolean }> extends Component {
  private readonly opacity = new Animated.Value(0);
  private shown: Model | null = null;
  private stopBackKey?: Stop;

  protected abstract renderModal(model: Model): ReactElement;

  /** Does what its cancelling button does. */
  protected abstract cancel(model: Model): void;

  override componentWillUnmount() {
    this.stopBackKey?.();
  }

  /** Shows this content, in place of what may be there. The keyboard would cover it. */
  protected show(model: Model): void {
    Keyboard.dismiss();
    this.shown = model;
    this.shown.isVisible = true;
    this.forceUpdate();
    fade(this.opacity, 1);
    // What was shown last is asked first.
    this.stopBackKey?.();
    this.stopBackKey = observeBackKey(() => {
      this.cancel(model);
      return true;
    });
  }

  protected dismiss(): void {
    if (!this.shown?.isVisible) return;
    this.shown.isVisible = false;
    this.stopBackKey?.();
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
