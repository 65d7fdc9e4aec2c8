import { nativeModules } from './nativeModules';

export const PLACE = { latitude: 44.7, longitude: 26.2 };

/** What somebody has allowed. The approximate position counts, too. */
export const permission = { granted: false };

export const askForPosition = jest.fn(async () => ({ granted: true }));

/** Google's services, which some Android phones lack. */
export const askGoogle = jest.fn(async () => ({ coords: PLACE }));

nativeModules.ExpoLocation = {
  getForegroundPermissionsAsync: async () => permission,
  requestForegroundPermissionsAsync: askForPosition,
  getCurrentPositionAsync: askGoogle,
  hasServicesEnabledAsync: async () => true,
};
nativeModules.LocationModuleNext = {
  getPosition: async () => ({ coordinates: PLACE, timestamp: Date.now() }),
};
