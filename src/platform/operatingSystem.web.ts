import type { OperatingSystem } from './operatingSystem.types';

/** The browser is there to try the Android app on. */
export const operatingSystem: OperatingSystem = 'android';

const BROWSERS = /(?:Edg|Firefox|Chrome|Version)\/\d+/;

/** Tests outside a browser have no navigator. */
export const operatingSystemVersion =
  BROWSERS.exec(globalThis.navigator?.userAgent ?? '')?.[0] ?? 'browser';
