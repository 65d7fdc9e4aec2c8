import { type ReactNode, useId } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { isSecondTap } from '@/platform/views/secondTap';
import { spaceKey } from '@/platform/views/spaceKey';

interface Props extends Omit<PressableProps, 'style' | 'children'> {
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

let pressedId: string | undefined;

/** Whatever can be pressed: it dims a little under the finger. */
export function TouchableView({ activeOpacity = 0.6, onPress, style, ...props }: Props) {
  const id = useId();
  const press = (event: GestureResponderEvent) => {
    // Of a double tap, the second is not meant for what has come under the finger meanwhile.
    if (isSecondTap(event) && id !== pressedId) return;
    pressedId = id;
    onPress?.(event);
  };
  // A screen has dozens of these, and an animated one would take three times as long to draw.
  return (
    <Pressable
      accessibilityRole="button"
      {...spaceKey}
      {...props}
      onPress={onPress && press}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
    />
  );
}
