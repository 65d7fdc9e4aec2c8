import { useContext, useEffect } from 'react';
import { PageHoldContext } from './PageHoldContext';
import type { ZoomFrameProps } from './ZoomFrame.types';

/** On iPhones the pages around would move together with the enlarged picture. */
export function ZoomFrame({ isEnlarged, children }: ZoomFrameProps) {
  const hold = useContext(PageHoldContext);
  useEffect(() => {
    if (!isEnlarged) return undefined;
    hold(true);
    return () => hold(false);
  }, [isEnlarged, hold]);
  return children;
}
