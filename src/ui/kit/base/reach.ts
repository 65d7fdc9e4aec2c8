import type { ViewStyle } from 'react-native';

interface Room {
  top?: number;
  bottom?: number;
  horizontal?: number;
}

/** For cold and wet fingers: what can be pressed reacts in the room around it, and looks the same. */
export function reach({ top = 0, bottom = 0, horizontal = 0 }: Room): ViewStyle {
  return {
    paddingTop: top,
    marginTop: -top,
    paddingBottom: bottom,
    marginBottom: -bottom,
    paddingHorizontal: horizontal,
    marginHorizontal: -horizontal,
  };
}
