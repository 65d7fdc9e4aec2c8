import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { SpokenProps } from './SpokenProps';
import { TouchableView } from './TouchableView';

interface Props extends Omit<SpokenProps, 'aria-selected'> {
  isDisabled?: boolean;
  'aria-busy'?: boolean;
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A part of a row, or a row with parts. While it is disabled, what is around it gets the tap. */
export function TouchablePart({ isDisabled, children, style, ...press }: Props) {
  // Not a disabled touchable: browsers would swallow the tap.
  if (isDisabled) return <View style={style}>{children}</View>;
  return (
    <TouchableView {...press} style={style}>
      {children}
    </TouchableView>
  );
}
