import { Keyboard, type ScrollViewProps } from 'react-native';

/** By itself a list would do so at every scroll, also when nobody drags it. */
export function keyboardDismissal(
  mode: ScrollViewProps['keyboardDismissMode'],
): Pick<ScrollViewProps, 'keyboardDismissMode' | 'onTouchMove'> {
  return mode === 'on-drag' ? { onTouchMove: () => Keyboard.dismiss() } : {};
}
