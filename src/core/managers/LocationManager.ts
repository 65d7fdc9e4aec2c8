import { Location } from '@/data/models/Location';
import { fetchDevicePosition } from '@/platform/devicePosition';
import type { DevicePosition } from '@/platform/devicePosition.types';
import { PositionError } from '@/platform/PositionError';

const TIMEOUT = 30_000;

/** Asks for the device's position once, together with the permission where it isn't given yet. */
export class LocationManager {
  constructor(private readonly delegate?: LocationManager.Delegate) {}

  async fetchUserLocation(): Promise<void> {
    let position: DevicePosition;
    try {
      position = await fetchDevicePosition({ timeout: TIMEOUT });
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
