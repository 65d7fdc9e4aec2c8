import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { SpokenProps } from './SpokenProps';
import { TouchableView } from './TouchableView';

interface Props extends Omit<SpokenProps, 'aria-selected'> {
  'aria-busy'?: boolean;
  /** Without it, what is around the part gets the tap. */
  onPress: (() => void) | undefined;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A part of a row, or a row with parts, which may or may not lead somewhere. */
export function TouchablePart({ onPress, children, style, ...spoken }: Props) {
  // Not a disabled touchable: browsers would swallow the tap.
  if (!onPress) return <View style={style}>{children}</View>;
  return (
    <TouchableView {...spoken} onPress={onPress} style={style}>
      {children}
    </TouchableView>
  );
}
