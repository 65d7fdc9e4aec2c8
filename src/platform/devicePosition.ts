import * as Location from 'expo-location';
import { Location as AnyLocation, LocationProfile } from 'expo-location/next';
import { observeAppInView } from './appInView';
import type { DevicePosition, PositionOptions } from './devicePosition.types';
import { operatingSystem } from './operatingSystem';
import { PositionError } from './PositionError';

/** In seconds: a position is still the current one, and a satellite may take to be found. */
const FRESH = 120;
const PATIENCE = 25;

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
    const { latitude, longitude } = await Promise.race([currentPosition(mayAsk), tooLate]);
    return { latitude, longitude };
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
  return mayAsk && askForPermission();
}

/** Who locks an iPhone takes the question away, and then the package never answers. */
function askForPermission(): Promise<boolean> {
  let stop = () => {};
  const returned = new Promise<boolean>((resolve) => {
    let wasAway = false;
    stop = observeAppInView((isInView) => {
      if (isInView && wasAway) resolve(hasPositionPermission());
      wasAway = !isInView;
    });
  });
  const answered = Location.requestForegroundPermissionsAsync().then(({ granted }) => granted);
  return Promise.race([answered, returned]).finally(stop);
}

async function currentPosition(mayAsk: boolean): Promise<DevicePosition> {
  try {
    const { coords } = await Location.getCurrentPositionAsync({
      accuracy: Location.Accuracy.High,
      mayShowUserSettingsDialog: mayAsk,
    });
    return coords;
  } catch (error) {
    const position = await positionWithoutGoogle().catch(() => null);
    if (position) return position;
    // Android asks to turn the location service on; this is the answer "no".
    const refused = errorCode(error) === 'ERR_LOCATION_SETTINGS_UNSATISFIED';
    throw new PositionError(refused ? 'CANCELLED' : 'UNAVAILABLE');
  }
}

/**
 * Android itself knows the position where Google's services are missing, or where somebody wants no
 * more than GPS.
 */
async function positionWithoutGoogle(): Promise<DevicePosition | null> {
  if (operatingSystem !== 'android' || !(await Location.hasServicesEnabledAsync())) return null;
  const position = await AnyLocation.getPosition({
    // For anything less Google's services don't use GPS.
    profile: LocationProfile.OTHER_NAVIGATION,
    maxCachedAge: FRESH,
    timeout: PATIENCE,
  });
  const isFresh = position && Date.now() - position.timestamp < FRESH * 1000;
  return isFresh ? position.coordinates : null;
}

function errorCode(error: unknown): unknown {
  return error instanceof Error && 'code' in error ? error.code : null;
}
