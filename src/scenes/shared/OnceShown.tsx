import { type ReactNode, use, useEffect, useState } from 'react';
import { TabShown } from '@/navigation/TabShown';

interface Props {
  /** Whenever the user comes to the tab. */
  onShow?(): void;
  children: ReactNode;
}

/** Draws nothing before the tab is first shown: its pictures would hold up those of the feed. */
export function OnceShown({ onShow, children }: Props) {
  const isShown = use(TabShown);
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown && !wasShown) setWasShown(true);
  useEffect(() => {
    if (isShown) onShow?.();
  }, [isShown, onShow]);
  return wasShown && children;
}
