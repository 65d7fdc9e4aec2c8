import type { HostInstance } from 'react-native';

export const liveRegion = 'polite';

/** The live region is read by itself. */
export function announce(_text: string): void {}

/** An alert is read by itself, too. */
export function readFrom(_view: HostInstance): void {}

/** No browser tells. */
export function useScreenReader(): boolean {
  return false;
}
