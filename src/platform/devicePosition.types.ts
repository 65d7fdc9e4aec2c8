export interface DevicePosition {
  latitude: number;
  longitude: number;
}

export interface PositionOptions {
  /** In milliseconds. */
  timeout: number;
}
