import type { GestureResponderEvent } from 'react-native';

/** In milliseconds and points: further apart, two taps are two. */
const TIME = 300;
const RANGE = 30;

let first = { timestamp: -Infinity, pageX: 0, pageY: 0 };

/** Whether this press is the second tap of a double tap, on whatever lies there now. */
export function isSecondTap({ nativeEvent }: GestureResponderEvent): boolean {
  const { timestamp, pageX, pageY } = nativeEvent;
  const distance = Math.hypot(pageX - first.pageX, pageY - first.pageY);
  const isSecond = timestamp - first.timestamp < TIME && distance < RANGE;
  if (!isSecond) first = { timestamp, pageX, pageY };
  return isSecond;
}
