import { Location } from '@/data/models/Location';
import { fetchDevicePosition } from '@/platform/devicePosition';
import { PositionError } from '@/platform/PositionError';

const TIMEOUT = 30_000;

/** Asks for the device's position once, together with the permission where it isn't given yet. */
export class LocationManager {
  constructor(private readonly delegate?: LocationManager.Delegate) {}

  async fetchUserLocation(): Promise<void> {
    try {
      const { latitude, longitude } = await fetchDevicePosition({ timeout: TIMEOUT });
      this.delegate?.locationManagerLogicSuccessDidFetchUserLocation(
        new Location(latitude, longitude),
      );
    } catch (error) {
      this.reportFailure(error);
    }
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
