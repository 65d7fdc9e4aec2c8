import type { PointerEvent } from 'react';
import type { ZoomFrameProps } from './ZoomFrame.types';

/** Keeps the browser from zooming the page, and the pages around from moving with the picture. */
export function ZoomFrame({ isEnlarged, children }: ZoomFrameProps) {
  const keep = (event: PointerEvent) => {
    if (isEnlarged) event.stopPropagation();
  };
  return (
    <div
      style={{
        display: 'flex',
        flexDirection: 'column',
        flexGrow: 1,
        touchAction: isEnlarged ? 'none' : 'pan-x',
      }}
      onPointerDown={keep}
    >
      {children}
    </div>
  );
}
