import { useEffect } from 'react';
import type { TextProps } from 'react-native';
import { announce, liveRegion } from '@/platform/screenReader';
import { TextView } from './TextView';

interface Props extends TextProps {
  children: string | undefined;
}

/** What went wrong, or wasn't found: screen readers say it when it appears or changes. */
export function NewsText({ children, ...props }: Props) {
  useEffect(() => {
    if (children) announce(children);
  }, [children]);
  return (
    <TextView accessibilityLiveRegion={liveRegion} {...props}>
      {children}
    </TextView>
  );
}
