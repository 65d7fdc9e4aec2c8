/** What the app asked of a device that the browser hasn't got. */
interface DeviceCall {
  facility: string;
  details: unknown;
}

const LIMIT = 500;

/** Tests read them here; in development they also stand in the console. */
export const deviceCalls: DeviceCall[] = [];

Object.assign(globalThis, { lumaroDeviceCalls: deviceCalls });

export function recordDeviceCall(facility: string, details: unknown): void {
  deviceCalls.push({ facility, details });
  if (deviceCalls.length > LIMIT) deviceCalls.shift();
  if (__DEV__) console.debug(`[${facility}]`, details);
}
