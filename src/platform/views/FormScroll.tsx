import { Component } from 'react';
import {
  type GestureResponderEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  StyleSheet,
  TextInput,
} from 'react-native';
import { operatingSystem } from '../operatingSystem';

/** Of a line of text, with some room below it. */
const LINE_HEIGHT = 32;

/**
 * Scrolls the rows of a form within a `KeyboardFrame`, which takes the keyboard's room from it.
 * Android then moves the typed line into view by itself. iOS would only do so for a scroll view
 * that the keyboard covers, and counts its height once more.
 */
export class FormScroll extends Component<ScrollViewProps> {
  private scroll: ScrollViewInstance | null = null;
  private offset = 0;
  private contentHeight = 0;
  /** From the top of the window, as if nothing were scrolled. */
  private typedLine = 0;

  private onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    this.offset = nativeEvent.contentOffset.y;
  };

  private onTouchStart = ({ nativeEvent }: GestureResponderEvent) => {
    this.typedLine = nativeEvent.pageY + this.offset;
  };

  private onContentSizeChange = (_width: number, height: number) => {
    this.typedLine += height - this.contentHeight;
    this.contentHeight = height;
    this.showTypedField();
  };

  private showTypedField = () => {
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, top, _width, height) =>
      this.scroll?.getNativeScrollRef()?.measureInWindow((_left, viewTop, _w, viewHeight) => {
        // Of a text longer than the view, the line that was touched counts.
        const isLong = height > viewHeight;
        const end = isLong ? this.typedLine - this.offset + LINE_HEIGHT : top + height;
        const hidden = end - viewTop - viewHeight;
        if (hidden > 0) this.scroll?.scrollTo({ y: this.offset + hidden });
      }),
    );
  };

  private readonly iosProps: ScrollViewProps = {
    onScroll: this.onScroll,
    scrollEventThrottle: 16,
    onTouchStart: this.onTouchStart,
    onFocus: this.showTypedField,
    onLayout: this.showTypedField,
    onContentSizeChange: this.onContentSizeChange,
  };

  override render() {
    return (
      <ScrollView
        ref={(scroll) => {
          this.scroll = scroll;
        }}
        keyboardShouldPersistTaps="always"
        {...(operatingSystem === 'ios' && this.iosProps)}
        {...this.props}
        style={[styles.filling, this.props.style]}
      />
    );
  }
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
});
