import { recordDeviceCall } from './web/deviceCalls';

export async function setCrashUser(id: string): Promise<void> {
  recordDeviceCall('crash user', id);
}

export async function setCrashAttributes(attributes: Record<string, string>): Promise<void> {
  recordDeviceCall('crash attributes', attributes);
}

export function logCrashLine(line: string): void {
  recordDeviceCall('crash line', line);
}

export function recordCrashError(error: Error): void {
  recordDeviceCall('crash error', error.message);
}
