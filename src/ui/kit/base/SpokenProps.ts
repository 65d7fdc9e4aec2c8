import type { TouchableOpacityProps } from 'react-native';

/** What a screen reader says of a button; its model knows whether it is busy or disabled. */
export type SpokenProps = Pick<
  TouchableOpacityProps,
  'accessibilityLabel' | 'aria-selected' | 'aria-valuetext'
>;
