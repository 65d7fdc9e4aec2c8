import { Animated, Easing } from 'react-native';
import { hasNativeAnimations } from '@/platform/views/animations';

const DURATION = 300;

/** How much of the screen shows through a modal's ground. */
const THROUGH = 0.25;

/**
 * One modal often fades in while another fades out. On these curves the two grounds together are
 * always as dark as one; on others the screen would flash.
 */
const smooth = Easing.inOut(Easing.ease);
const fadeIn = (time: number) => (1 - THROUGH ** smooth(time)) / (1 - THROUGH);
const fadeOut = (time: number) => 1 - fadeIn(1 - time);

/** `onEnd` is also called when another fade of the same view cuts this one short. */
export function fade(opacity: Animated.Value, toValue: 0 | 1, onEnd?: () => void): void {
  Animated.timing(opacity, {
    toValue,
    easing: toValue === 1 ? fadeIn : fadeOut,
    duration: DURATION,
    useNativeDriver: hasNativeAnimations,
  }).start(onEnd);
}
