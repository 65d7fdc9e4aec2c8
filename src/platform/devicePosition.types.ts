export interface DevicePosition {
  latitude: number;
  longitude: number;
}

export interface PositionOptions {
  /** In milliseconds. */
  timeout: number;
  /** For the permission, or to turn the location service on. Left out, the system may. */
  mayAsk?: boolean;
}
