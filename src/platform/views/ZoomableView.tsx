import { Component } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeTouchEvent,
  PanResponder,
  StyleSheet,
  View,
} from 'react-native';
import { hasNativeAnimations } from './animations';
import { clamp, type Point, type Size, withinFrame, type Zoom, zoomTo } from './zoom';
import type { ZoomableViewProps } from './ZoomableView.types';
import { ZoomFrame } from './ZoomFrame';

const DOUBLE_TAP_TIME = 300;
const DOUBLE_TAP_RANGE = 30;

interface Grip {
  middle: Point;
  /** Between two fingers; 0 with one. */
  distance: number;
}

/** Two fingers or a double tap enlarge the content, one finger moves it. */
export class ZoomableView extends Component<ZoomableViewProps, { isEnlarged: boolean }> {
  override state = { isEnlarged: false };

  private readonly scale = new Animated.Value(this.props.minimumZoom);
  private readonly offset = new Animated.ValueXY();
  private zoom: Zoom = { scale: this.props.minimumZoom, x: 0, y: 0 };
  private frame: Size = { width: 0, height: 0 };
  private grip: Grip | null = null;
  private lastTap = { time: 0, point: { x: 0, y: 0 } };

  private readonly responder = PanResponder.create({
    onStartShouldSetPanResponder: ({ nativeEvent }) => this.isSecondTap(nativeEvent),
    onMoveShouldSetPanResponder: ({ nativeEvent }) =>
      nativeEvent.touches.length === 2 || this.state.isEnlarged,
    // The pages around must not take over while the content is moved.
    onPanResponderTerminationRequest: () => !this.state.isEnlarged && !this.grip,
    onPanResponderMove: ({ nativeEvent }) => this.onMove(nativeEvent.touches),
    onPanResponderRelease: () => this.onLetGo(),
    onPanResponderTerminate: () => this.onLetGo(),
  });

  private isSecondTap(touch: NativeTouchEvent): boolean {
    const point = this.fromMiddle(touch);
    const { lastTap } = this;
    this.lastTap = { time: touch.timestamp, point };
    const isSecond =
      touch.timestamp - lastTap.time < DOUBLE_TAP_TIME && isNear(point, lastTap.point);
    if (isSecond) this.onDoubleTap(point);
    return isSecond;
  }

  /** The next double tap shows the whole again, however large it was. */
  private onDoubleTap(point: Point) {
    const { minimumZoom, maximumZoom, zoomStep } = this.props;
    this.lastTap.time = 0;
    const larger = Math.min(minimumZoom * (1 + zoomStep), maximumZoom);
    const scale = this.zoom.scale > minimumZoom ? minimumZoom : larger;
    this.zoom = withinFrame(zoomTo(this.zoom, scale, point), this.frame);
    const options = { duration: 200, useNativeDriver: hasNativeAnimations };
    Animated.parallel([
      Animated.timing(this.scale, { toValue: this.zoom.scale, ...options }),
      Animated.timing(this.offset, { toValue: { x: this.zoom.x, y: this.zoom.y }, ...options }),
    ]).start();
    this.updateState();
  }

  private onMove(touches: readonly NativeTouchEvent[]) {
    const grip = this.gripOf(touches);
    const before = this.grip;
    this.grip = grip;
    // Two strokes one after the other are no double tap.
    if (grip && !isNear(grip.middle, this.lastTap.point)) this.lastTap.time = 0;
    // A finger more or less begins anew, or the content would jump.
    if (!before || !grip || (before.distance === 0) !== (grip.distance === 0)) return;
    const { minimumZoom, maximumZoom } = this.props;
    const ratio = before.distance === 0 ? 1 : grip.distance / before.distance;
    const scale = clamp(this.zoom.scale * ratio, minimumZoom, maximumZoom);
    const { x, y } = zoomTo(this.zoom, scale, before.middle);
    const moved = {
      scale,
      x: x + grip.middle.x - before.middle.x,
      y: y + grip.middle.y - before.middle.y,
    };
    this.zoom = withinFrame(moved, this.frame);
    this.scale.setValue(this.zoom.scale);
    this.offset.setValue({ x: this.zoom.x, y: this.zoom.y });
    this.updateState();
  }

  private onLetGo() {
    this.grip = null;
    this.updateState();
  }

  private updateState() {
    const isEnlarged = this.zoom.scale > this.props.minimumZoom;
    if (isEnlarged !== this.state.isEnlarged) this.setState({ isEnlarged });
  }

  private gripOf([first, second]: readonly NativeTouchEvent[]): Grip | null {
    if (!first) return null;
    const one = this.fromMiddle(first);
    if (!second) return { middle: one, distance: 0 };
    const other = this.fromMiddle(second);
    return {
      middle: { x: (one.x + other.x) / 2, y: (one.y + other.y) / 2 },
      distance: distanceBetween(one, other),
    };
  }

  private fromMiddle({ locationX, locationY }: NativeTouchEvent): Point {
    return { x: locationX - this.frame.width / 2, y: locationY - this.frame.height / 2 };
  }

  private readonly onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    this.frame = nativeEvent.layout;
  };

  override render() {
    const transform = [...this.offset.getTranslateTransform(), { scale: this.scale }];
    return (
      <ZoomFrame isEnlarged={this.state.isEnlarged}>
        <View
          style={[styles.frame, this.props.style]}
          // Touches are measured from this view, not from what it holds.
          pointerEvents="box-only"
          onLayout={this.onLayout}
          {...this.responder.panHandlers}
        >
          <Animated.View style={[styles.content, { transform }]}>
            {this.props.children}
          </Animated.View>
        </View>
      </ZoomFrame>
    );
  }
}

function isNear(one: Point, other: Point): boolean {
  return distanceBetween(one, other) < DOUBLE_TAP_RANGE;
}

function distanceBetween(one: Point, other: Point): number {
  return Math.hypot(one.x - other.x, one.y - other.y);
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, overflow: 'hidden' },
  content: { flexGrow: 1 },
});
