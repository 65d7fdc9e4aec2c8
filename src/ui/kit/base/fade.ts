import { Animated } from 'react-native';
import { hasNativeAnimations } from '@/platform/views/animations';

const DURATION = 300;

/** `onEnd` is also called when another fade of the same view cuts this one short. */
export function fade(opacity: Animated.Value, toValue: 0 | 1, onEnd?: () => void): void {
  Animated.timing(opacity, {
    toValue,
    duration: DURATION,
    useNativeDriver: hasNativeAnimations,
  }).start(onEnd);
}
