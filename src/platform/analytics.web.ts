import { recordDeviceCall } from './web/deviceCalls';

export async function setAnalyticsUser(id: string | null): Promise<void> {
  recordDeviceCall('analytics user', id);
}

export async function logAnalyticsEvent(
  name: string,
  parameters: Record<string, string>,
): Promise<void> {
  recordDeviceCall('analytics', { name, parameters });
}
