import type { Stop } from './stop.types';

/** The browser's back button belongs to the browser. */
export function observeBackKey(_handle: () => boolean): Stop {
  return () => {};
}

export function leaveApp() {}
