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
  // Where GPS alone is allowed, Google's services don't use it for just any question.
  getPosition: async ({ profile }: { profile?: string }) =>
    profile === 'otherNavigation' ? { coordinates: PLACE, timestamp: Date.now() } : null,
};
