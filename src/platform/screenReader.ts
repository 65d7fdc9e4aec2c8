import { useEffect, useState } from 'react';
import { AccessibilityInfo, type HostInstance } from 'react-native';

/** iPhones know no live regions, and Android's are silent about what is new in them. */
export const liveRegion = 'none';

/** Says it aloud where a screen reader is on. */
export function announce(text: string): void {
  AccessibilityInfo.announceForAccessibility(text);
}

/** A screen reader goes on there. */
export function readFrom(view: HostInstance): void {
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

export function useScreenReader(): boolean {
  const [isOn, setOn] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isScreenReaderEnabled().then(setOn);
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setOn);
    return () => subscription.remove();
  }, []);
  return isOn;
}
