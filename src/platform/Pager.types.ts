import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PagerProps {
  /** The page in view. A new value puts that page in view at once. */
  page: number;
  /** The width of a page; the screen's when absent. */
  pageWidth?: number;
  bounces?: boolean;
  /** A swipe came to rest: the nearest whole page, also when it is the one it started from. */
  onSettle: (page: number) => void;
  style?: StyleProp<ViewStyle>;
  /** One child a page. */
  children?: ReactNode;
}
