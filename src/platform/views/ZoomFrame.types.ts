import type { ReactNode } from 'react';

export interface ZoomFrameProps {
  isEnlarged: boolean;
  children?: ReactNode;
}
