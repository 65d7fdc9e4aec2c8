import * as messaging from '@react-native-firebase/messaging';
import notifee from 'react-native-notify-kit';
import { messageData } from './messageData';
import { hasFirebase } from './phoneFirebase';
import type { PushMessage } from './pushMessages.types';
import type { Stop } from './stop.types';

// The permission is the device's and is asked for also where no Firebase project stands behind
// the app, so these two go through the local notifications.
export async function permissionStatus(): Promise<number> {
  return (await notifee.getNotificationSettings()).authorizationStatus;
}

export async function requestPermission(): Promise<number> {
  return (await notifee.requestPermission()).authorizationStatus;
}

/** Takes long on a weak line. A token that is asked for meanwhile would go with the old one. */
let deletion: Promise<void> = Promise.resolve();

export async function getToken(): Promise<string> {
  if (!hasFirebase) throw new Error('Push messages need Firebase.');
  await deletion.catch(() => {});
  return messaging.getToken(messaging.getMessaging());
}

export async function deleteToken(): Promise<void> {
  if (hasFirebase) deletion = messaging.deleteToken(messaging.getMessaging());
  await deletion;
}

export function observeToken(onToken: (token: string) => void): Stop {
  if (!hasFirebase) return () => {};
  return messaging.onTokenRefresh(messaging.getMessaging(), onToken);
}

/** Messages that arrive while the app is in the foreground. */
export function observeMessages(onMessage: (message: PushMessage) => void): Stop {
  if (!hasFirebase) return () => {};
  return messaging.onMessage(messaging.getMessaging(), (message) => onMessage(read(message)));
}

/** The message whose notification started the app. */
export async function initialMessage(): Promise<PushMessage | null> {
  if (!hasFirebase) return null;
  const message = await messaging.getInitialNotification(messaging.getMessaging());
  return message && read(message);
}

/** Messages whose notification brought the app back from the background. */
export function observeOpenedMessages(onMessage: (message: PushMessage) => void): Stop {
  if (!hasFirebase) return () => {};
  return messaging.onNotificationOpenedApp(messaging.getMessaging(), (message) =>
    onMessage(read(message)),
  );
}

/** The system shows messages that arrive in the background; there is nothing left to do. */
export function setBackgroundMessageHandler(): void {
  if (!hasFirebase) return;
  messaging.setBackgroundMessageHandler(messaging.getMessaging(), async () => {});
}

function read(message: messaging.RemoteMessage): PushMessage {
  return {
    title: message.notification?.title ?? null,
    body: message.notification?.body ?? null,
    data: messageData(message.data),
  };
}
