import notifee, { AndroidImportance, EventType } from 'react-native-notify-kit';
import type { LocalNotification, NotificationChannel } from './localNotifications.types';
import type { Stop } from './stop.types';

const OPEN_APP = { id: 'default', launchActivity: 'default' };

export function createChannel({ id, name }: NotificationChannel): Promise<string> {
  return notifee.createChannel({
    id,
    name,
    lights: false,
    vibration: true,
    importance: AndroidImportance.DEFAULT,
  });
}

export async function displayNotification(notification: LocalNotification): Promise<void> {
  const { id, title, body, data, android, ios } = notification;
  await notifee.displayNotification({
    id: id ?? undefined,
    title: title ?? undefined,
    body: body ?? undefined,
    data: data ?? undefined,
    android: { ...android, colorized: true, pressAction: OPEN_APP },
    ios,
  });
}

/** Taps on notifications that this device showed itself. */
export function observePresses(onPress: (data: Record<string, string> | null) => void): Stop {
  return notifee.onForegroundEvent(({ type, detail }) => {
    if (type !== EventType.PRESS) return;
    onPress((detail.notification?.data as Record<string, string> | undefined) ?? null);
  });
}

export function setBackgroundPressHandler(): void {
  notifee.onBackgroundEvent(async () => {});
}

export function clearNotifications(): Promise<void> {
  return notifee.cancelAllNotifications();
}

export function clearBadge(): Promise<void> {
  return notifee.setBadgeCount(0);
}
