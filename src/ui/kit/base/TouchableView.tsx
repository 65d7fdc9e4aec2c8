import { useId } from 'react';
import {
  type GestureResponderEvent,
  TouchableOpacity,
  type TouchableOpacityProps,
} from 'react-native';
import { isSecondTap } from '@/platform/views/secondTap';

let pressedId: string | undefined;

/** Whatever can be pressed: it dims a little under the finger. */
export function TouchableView({ onPress, ...props }: TouchableOpacityProps) {
  const id = useId();
  const press = (event: GestureResponderEvent) => {
    // Of a double tap, the second is not meant for what has come under the finger meanwhile.
    if (isSecondTap(event) && id !== pressedId) return;
    pressedId = id;
    onPress?.(event);
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      {...props}
      onPress={onPress && press}
    />
  );
}
