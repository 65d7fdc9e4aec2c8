import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface ZoomableViewProps {
  minimumZoom: number;
  maximumZoom: number;
  /** How much a double tap enlarges: 0.5 is half as much again. */
  zoomStep: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
