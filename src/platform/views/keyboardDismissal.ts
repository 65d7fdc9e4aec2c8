import type { ScrollViewProps } from 'react-native';

/** How a list hides the keyboard when it is dragged. */
export function keyboardDismissal(
  mode: ScrollViewProps['keyboardDismissMode'],
): Pick<ScrollViewProps, 'keyboardDismissMode' | 'onTouchMove'> {
  return { keyboardDismissMode: mode };
}
