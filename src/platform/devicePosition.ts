import * as Location from 'expo-location';
import type { DevicePosition, PositionOptions } from './devicePosition.types';
import { PositionError } from './PositionError';

/** Brings up the system's question when the user has not decided yet. */
export async function fetchDevicePosition({
  timeout,
  mayAsk = true,
}: PositionOptions): Promise<DevicePosition> {
  if (!(await isAllowed(mayAsk))) throw new PositionError('UNAUTHORIZED');
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new PositionError('TIMEOUT')), timeout);
  });
  try {
    const { coords } = await Promise.race([currentPosition(mayAsk), tooLate]);
    return { latitude: coords.latitude, longitude: coords.longitude };
  } finally {
    clearTimeout(timer);
  }
}

/** Never asks the user. */
export async function hasPositionPermission(): Promise<boolean> {
  return (await Location.getForegroundPermissionsAsync()).granted;
}

/** Asked again, Android would want the exact position of whoever allows the approximate one. */
async function isAllowed(mayAsk: boolean): Promise<boolean> {
  if (await hasPositionPermission()) return true;
  return mayAsk && (await Location.requestForegroundPermissionsAsync()).granted;
}

async function currentPosition(mayAsk: boolean): Promise<Location.LocationObject> {
  try {
    return await Location.getCurrentPositionAsync({
      accuracy: Location.Accuracy.High,
      mayShowUserSettingsDialog: mayAsk,
    });
  } catch (error) {
    // Android asks to turn the location service on; this is the answer "no".
    const refused = errorCode(error) === 'ERR_LOCATION_SETTINGS_UNSATISFIED';
    throw new PositionError(refused ? 'CANCELLED' : 'UNAVAILABLE');
  }
}

function errorCode(error: unknown): unknown {
  return error instanceof Error && 'code' in error ? error.code : null;
}
