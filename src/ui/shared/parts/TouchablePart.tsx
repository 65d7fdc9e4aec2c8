import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TouchableView } from '@/ui/kit/base/TouchableView';

interface Props {
  isDisabled?: boolean;
  accessibilityLabel?: string;
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A part of a row, or the row itself. While it can't be pressed, what is around it gets the tap. */
export function TouchablePart({ isDisabled, children, style, ...press }: Props) {
  if (isDisabled) return <View style={style}>{children}</View>;
  return (
    <TouchableView {...press} style={style}>
      {children}
    </TouchableView>
  );
}
