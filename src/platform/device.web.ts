import type { NumberSeparators } from './device.types';
import { operatingSystemVersion } from './operatingSystem';

export const deviceBrand = 'browser';

export const systemVersion = operatingSystemVersion;

export const deviceId = 'browser';

/** As the device's settings have them now. */
export function deviceNumberSeparators(): NumberSeparators {
  const parts = new Intl.NumberFormat().formatToParts(1234567.8);
  const separator = (type: 'decimal' | 'group') => parts.find((part) => part.type === type)?.value;
  return { decimal: separator('decimal') ?? '.', grouping: separator('group') ?? ',' };
}
