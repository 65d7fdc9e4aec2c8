import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { hasNativeAnimations } from '@/platform/views/animations';
import { ModelView } from '../base/ModelView';
import { redraw } from '../base/redraw';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';

const HEIGHT = ApplicationConstraints.navigationBarHeight();
const DURATION = 300;

/** A bar above a list. Hidden, it has slid away upwards, and all that is below it with it. */
export class SlidingBarView extends ModelView<SlidingBarView, SlidingBarView.Props> {
  /**
   * So much of the content is out of the screen while the bar shows: it keeps its size while it
   * moves, and a long list is not laid out anew.
   */
  static readonly height = HEIGHT;

  private readonly offset = new Animated.Value(this.props.model.isVisible ? 0 : -HEIGHT);

  show() {
    this.slide(true);
  }

  hide() {
    this.slide(false);
  }

  private slide(isVisible: boolean) {
    const { model } = this.props;
    if (model.isVisible === isVisible) return;
    redraw(model, { isVisible });
    Animated.timing(this.offset, {
      toValue: isVisible ? 0 : -HEIGHT,
      duration: DURATION,
      useNativeDriver: hasNativeAnimations,
    }).start();
  }

  override render() {
    const { model, bar, children } = this.props;
    return (
      <View style={styles.frame}>
        <Animated.View style={[styles.content, { transform: [{ translateY: this.offset }] }]}>
          <View aria-hidden={!model.isVisible} style={styles.bar}>
            {bar}
          </View>
          {children}
        </Animated.View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  content: { flex: 1, marginBottom: -HEIGHT },
  // A line at its lower edge lies over the content.
  bar: { height: HEIGHT, zIndex: 1 },
});

export namespace SlidingBarView {
  export interface Props {
    model: Model;
    bar: ReactNode;
    children: ReactNode;
  }
  export class Model {
    readonly isVisible: boolean = true;
    viewInterface?: SlidingBarView;
  }
}
