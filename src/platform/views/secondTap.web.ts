import type { GestureResponderEvent } from 'react-native';

/** Browsers count the taps themselves. A key that is pressed comes without them. */
export function isSecondTap({ nativeEvent: tap }: Partial<GestureResponderEvent>): boolean {
  return tap !== undefined && 'detail' in tap && Number(tap.detail) > 1;
}
