import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

/** Whatever can be pressed: it dims a little under the finger. */
export function TouchableView(props: TouchableOpacityProps) {
  return <TouchableOpacity accessibilityRole="button" activeOpacity={0.6} {...props} />;
}
