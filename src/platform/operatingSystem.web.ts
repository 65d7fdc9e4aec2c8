import type { OperatingSystem } from './operatingSystem.types';

/** The browser is there to try the Android app on. */
export const operatingSystem: OperatingSystem = 'android';

const BROWSERS = /(?:Edg|Firefox|Chrome|Version)\/\d+/;

export const operatingSystemVersion = BROWSERS.exec(navigator.userAgent)?.[0] ?? 'browser';
