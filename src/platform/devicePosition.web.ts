import type { DevicePosition, PositionOptions } from './devicePosition.types';
import { PositionError, type PositionErrorCode } from './PositionError';

/** The browser's own error codes. */
const CODES: Record<number, PositionErrorCode> = {
  1: 'UNAUTHORIZED',
  2: 'UNAVAILABLE',
  3: 'TIMEOUT',
};

/** Brings up the browser's question when the user has not decided yet. */
export function fetchDevicePosition({ timeout }: PositionOptions): Promise<DevicePosition> {
  return new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      ({ code }) => reject(new PositionError(CODES[code] ?? 'UNAVAILABLE')),
      { enableHighAccuracy: true, timeout },
    );
  });
}

/** Never asks the user. */
export async function hasPositionPermission(): Promise<boolean> {
  const permission = await navigator.permissions.query({ name: 'geolocation' });
  return permission.state === 'granted';
}
