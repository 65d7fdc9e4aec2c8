import { Text, type TextProps } from 'react-native';

/** Every text of the app. Its size doesn't follow the system's font setting. */
export function TextView(props: TextProps) {
  return <Text allowFontScaling={false} {...props} />;
}
