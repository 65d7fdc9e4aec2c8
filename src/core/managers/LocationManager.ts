import { Location } from '@/data/models/Location';
import { fetchDevicePosition } from '@/platform/devicePosition';
import { PositionError } from '@/platform/PositionError';

const TIMEOUT = 30_000;

/** Finds out once where the device is. */
export class LocationManager {
  /**
   * Asks the user for what is missing, such as the permission, unless it must not. Fails with a
   * `PositionError`.
   */
  async fetchUserLocation(mayAsk = true): Promise<Location> {
    try {
      const { latitude, longitude } = await fetchDevicePosition({ timeout: TIMEOUT, mayAsk });
      return new Location(latitude, longitude);
    } catch (error) {
      throw error instanceof PositionError ? error : new PositionError('UNAVAILABLE');
    }
  }
}
