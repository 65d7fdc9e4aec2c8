import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import type { NumberSeparators } from './device.types';

export const deviceBrand = Device.brand ?? '';

/** As people know it: Android 14, not its number for programmers. */
export const systemVersion = Device.osVersion ?? '';

export const deviceId = Device.modelId ?? Device.productName ?? '';

/** As the device's settings have them now. */
export function deviceNumberSeparators(): NumberSeparators {
  const locale = getLocales()[0];
  return {
    decimal: locale?.decimalSeparator ?? '.',
    grouping: locale?.digitGroupingSeparator ?? ',',
  };
}
