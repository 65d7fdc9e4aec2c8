import { Location } from '@/data/models/Location';
import { fetchDevicePosition } from '@/platform/devicePosition';
import type { DevicePosition } from '@/platform/devicePosition.types';
import { PositionError } from '@/platform/PositionError';

const TIMEOUT = 30_000;

/** Finds out once where the device is. */
export class LocationManager {
  constructor(private readonly delegate?: LocationManager.Delegate) {}

  /** Asks the user for what is missing, such as the permission, unless it must not. */
  async fetchUserLocation(mayAsk = true): Promise<void> {
    let position: DevicePosition;
    try {
      position = await fetchDevicePosition({ timeout: TIMEOUT, mayAsk });
    } catch (error) {
      this.reportFailure(error);
      return;
    }
    const { latitude, longitude } = position;
    this.delegate?.locationManagerLogicSuccessDidFetchUserLocation(
      new Location(latitude, longitude),
    );
  }

  private reportFailure(error: unknown) {
    switch (error instanceof PositionError ? error.code : 'UNAVAILABLE') {
      case 'CANCELLED':
        return this.delegate?.locationManagerLogicFailureDidFetchUserLocationCancelled();
      case 'TIMEOUT':
        return this.delegate?.locationManagerLogicFailureDidFetchUserLocationTimeout();
      case 'UNAUTHORIZED':
        return this.delegate?.locationManagerLogicFailureDidFetchUserLocationUnauthorized();
      case 'UNAVAILABLE':
        return this.delegate?.locationManagerLogicFailureDidFetchUserLocationUnavailable();
    }
  }
}

export namespace LocationManager {
  export interface Delegate {
    locationManagerLogicSuccessDidFetchUserLocation(location: Location): void;
    locationManagerLogicFailureDidFetchUserLocationCancelled(): void;
    locationManagerLogicFailureDidFetchUserLocationUnavailable(): void;
    locationManagerLogicFailureDidFetchUserLocationTimeout(): void;
    locationManagerLogicFailureDidFetchUserLocationUnauthorized(): void;
  }
}
