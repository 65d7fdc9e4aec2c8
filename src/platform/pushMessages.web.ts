import { Observers } from './observers';
import type { PushMessage } from './pushMessages.types';
import type { Stop } from './stop.types';
import { takeFromAddress } from './web/address';
import {
  notificationPermission,
  NotificationPermission,
  saveNotificationPermission,
} from './web/notificationPermission';
import { notificationTray } from './web/notificationTray';
import { pushConnection } from './web/pushConnection';
import { showNotificationQuestion } from './web/showNotificationQuestion';

const openedMessages = new Observers<PushMessage>();

export async function permissionStatus(): Promise<number> {
  return notificationPermission();
}

export async function requestPermission(): Promise<number> {
  if (notificationPermission() === NotificationPermission.notDetermined) {
    const isAllowed = await showNotificationQuestion();
    const { authorized, denied } = NotificationPermission;
    saveNotificationPermission(isAllowed ? authorized : denied);
  }
  return notificationPermission();
}

export function getToken(): Promise<string> {
  return pushConnection.token();
}

export function deleteToken(): Promise<void> {
  return pushConnection.forgetToken();
}

export function observeToken(onToken: (token: string) => void): Stop {
  return pushConnection.newTokens.observe(onToken);
}

/** Messages that arrive while the page is in view. */
export function observeMessages(onMessage: (message: PushMessage) => void): Stop {
  return pushConnection.messages.observe((message) => {
    if (document.visibilityState === 'visible') onMessage(message);
  });
}

/** "?notification={…}" opens the page as a tap on a notification with this data starts the app. */
export async function initialMessage(): Promise<PushMessage | null> {
  const data = takeFromAddress('notification');
  return data === null ? null : { title: null, body: null, data: JSON.parse(data) };
}

/** Messages whose notification brought the app back from the background. */
export function observeOpenedMessages(onMessage: (message: PushMessage) => void): Stop {
  return openedMessages.observe(onMessage);
}

/** The system shows messages that arrive in the background: here, on the page that is out of view. */
export function setBackgroundMessageHandler(): void {
  void pushConnection.messages.observe((message) => {
    if (document.visibilityState === 'visible') return;
    notificationTray.show({
      title: message.title,
      body: message.body,
      picture: message.data?.imageUrl ?? null,
      onPress: () => openedMessages.notify(message),
    });
  });
}
