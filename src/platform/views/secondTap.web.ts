import type { GestureResponderEvent } from 'react-native';

/** Browsers count the taps themselves. */
export function isSecondTap({ nativeEvent }: GestureResponderEvent): boolean {
  return 'detail' in nativeEvent && Number(nativeEvent.detail) > 1;
}
