import notifee, { AndroidImportance, EventType } from 'react-native-notify-kit';
import type { LocalNotification, NotificationChannel } from './localNotifications.types';
import { messageData } from './messageData';
import { Observers } from './observers';
import type { Stop } from './stop.types';

type Data = Record<string, string> | null;

const OPEN_APP = { id: 'default', launchActivity: 'default' };

const backgroundPresses = new Observers<Data>();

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
    // Only a missing id is made up; one that is undefined is refused.
    ...(id !== null && { id }),
    title: title ?? undefined,
    body: body ?? undefined,
    data: data ?? undefined,
    android: { ...android, colorized: true, pressAction: OPEN_APP },
    ios,
  });
}

/** Taps on notifications that this device showed itself. */
export function observePresses(onPress: (data: Data) => void): Stop {
  const stopForeground = notifee.onForegroundEvent(({ type, detail }) => {
    if (type === EventType.PRESS) onPress(messageData(detail.notification?.data));
  });
  const stopBackground = backgroundPresses.observe(onPress);
  return () => {
    stopForeground();
    stopBackground();
  };
}

/** The data of the notification whose tap started the app. */
export async function initialPress(): Promise<Data> {
  return messageData((await notifee.getInitialNotification())?.notification.data);
}

export function setBackgroundPressHandler(): void {
  notifee.onBackgroundEvent(async ({ type, detail }) => {
    if (type === EventType.PRESS) {
      backgroundPresses.notify(messageData(detail.notification?.data));
    }
  });
}

export function clearNotifications(): Promise<void> {
  return notifee.cancelAllNotifications();
}

export function clearBadge(): Promise<void> {
  return notifee.setBadgeCount(0);
}
