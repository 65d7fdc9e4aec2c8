import { Component, createRef, type ReactElement } from 'react';
import { Animated, Keyboard, StyleSheet, type ViewInstance } from 'react-native';
import { observeBackKey } from '@/platform/backKey';
import { readFrom } from '@/platform/screenReader';
import type { Stop } from '@/platform/stop.types';
import { fade } from '../base/fade';

/** Fades a modal in and out over the screen that hosts it. Hidden, it draws nothing. */
export abstract class ModalContainerView<Model> extends Component<ModalContainerView.Props> {
  private readonly view = createRef<ViewInstance>();
  private readonly opacity = new Animated.Value(0);
  /** It stays until it has faded out. */
  private shown: Model | null = null;
  private stopBackKey?: Stop;
  isShown = false;

  protected abstract renderModal(model: Model): ReactElement;

  /** What it is and says. */
  protected abstract accessibilityLabel(model: Model): string;

  /** Does what its cancelling button does. */
  protected abstract cancel(model: Model): void;

  override componentWillUnmount() {
    this.stopBackKey?.();
  }

  /** What is shown below another screen waits there, and leaves it its keyboard and back key. */
  private isInFront(): boolean {
    return this.props.isInFront?.() ?? true;
  }

  /** Shows this content, in place of what may be there. The keyboard would cover it. */
  protected show(model: Model): void {
    if (this.isInFront()) Keyboard.dismiss();
    this.shown = model;
    this.isShown = true;
    this.forceUpdate();
    this.props.onChange?.();
    // What can't be seen yet can't be read either.
    fade(this.opacity, 1, () => {
      if (this.isShown && this.view.current && this.isInFront()) readFrom(this.view.current);
    });
    // What was shown last is asked first.
    this.stopBackKey?.();
    this.stopBackKey = observeBackKey(() => {
      if (!this.isInFront()) return false;
      this.cancel(model);
      return true;
    });
  }

  protected dismiss(): void {
    if (!this.isShown) return;
    this.isShown = false;
    this.stopBackKey?.();
    this.forceUpdate();
    this.props.onChange?.();
    fade(this.opacity, 0, () => {
      // Something else may have been shown while this was fading.
      if (this.isShown) return;
      this.shown = null;
      this.forceUpdate();
      this.props.onGone?.();
    });
  }

  override render() {
    const { shown, isShown } = this;
    if (!shown) return null;
    return (
      <Animated.View
        ref={this.view}
        aria-hidden={!isShown}
        accessibilityRole="alert"
        accessibilityLabel={this.accessibilityLabel(shown)}
        onAccessibilityEscape={() => this.cancel(shown)}
        // What is fading out does nothing when tapped, nor does what lies below it.
        pointerEvents={isShown ? 'auto' : 'box-only'}
        style={[StyleSheet.absoluteFill, { opacity: this.opacity }]}
      >
        {this.renderModal(shown)}
      </Animated.View>
    );
  }
}

export namespace ModalContainerView {
  export interface Props {
    /** It was shown or dismissed. */
    onChange?(): void;
    /** It has faded out. */
    onGone?(): void;
    isInFront?(): boolean;
  }
}
