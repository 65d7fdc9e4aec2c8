import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PagerProps {
  /** The page in view. A new value puts that page in view. */
  page: number;
  /** It slides into view, as after a swipe; else it is there at once. */
  slides?: boolean;
  bounces?: boolean;
  /** A swipe came to rest on another page than `page`. */
  onSettle: (page: number) => void;
  style?: StyleProp<ViewStyle>;
  /** One child a page. */
  children?: ReactNode;
}
