import { recordDeviceCall } from './web/deviceCalls';

export async function isReviewAvailable(): Promise<boolean> {
  return true;
}

export async function requestReview(): Promise<void> {
  recordDeviceCall('store review', null);
}
