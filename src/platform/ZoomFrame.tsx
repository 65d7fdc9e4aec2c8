import type { ZoomFrameProps } from './ZoomFrame.types';

/** Phones let the views themselves settle whose a touch is. */
export function ZoomFrame({ children }: ZoomFrameProps) {
  return children;
}
