import type { ReactNode } from 'react';

export interface PagingScrollProps {
  pageWidth: number;
  initialOffset: number;
  bounces: boolean;
  /** The scrolling came to rest on a whole page. */
  onRest: (offset: number) => void;
  /** One child a page. */
  children?: ReactNode;
}
