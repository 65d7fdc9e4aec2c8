import type { LocalNotification, NotificationChannel } from './localNotifications.types';
import { Observers } from './observers';
import type { Stop } from './stop.types';
import { recordDeviceCall } from './web/deviceCalls';
import { notificationTray } from './web/notificationTray';

const presses = new Observers<Record<string, string> | null>();

export async function createChannel({ id }: NotificationChannel): Promise<string> {
  return id;
}

export async function displayNotification(notification: LocalNotification): Promise<void> {
  const { title, body, data, android } = notification;
  notificationTray.show({
    title,
    body,
    picture: android.largeIcon ?? null,
    onPress: () => presses.notify(data),
  });
}

/** Taps on notifications that this device showed itself. */
export function observePresses(onPress: (data: Record<string, string> | null) => void): Stop {
  return presses.observe(onPress);
}

export async function initialPress(): Promise<Record<string, string> | null> {
  return null;
}

export function setBackgroundPressHandler(): void {}

export async function clearNotifications(): Promise<void> {
  notificationTray.clear();
}

export async function clearBadge(): Promise<void> {
  recordDeviceCall('badge', 0);
}
