import { Platform } from 'react-native';
import { extra } from '../../support/expoConstants';
import { callApp, emit, emitter, nativeModules } from './nativeModules';

type Data = Record<string, string>;

interface Tap {
  /** Whether the app was closed. What is told then comes before its main scene listens. */
  startsApp: boolean;
}

/** What the app shows by itself. */
export const shown: object[] = [];

// Both systems keep the last tap, whether it started the app or not, for the first who asks.
let keptMessages: object[] = [];
let keptPresses: object[] = [];

/** Kept by the system until it is deleted, which needs the network. */
let pushToken: string | undefined;
let tokenCount = 0;

/** The next test starts with a closed app and an empty tray. */
export function closeApp() {
  shown.length = 0;
  keptMessages = [];
  keptPresses = [];
}

/** A message arrives while the app is open. */
export function receiveMessage(message: { notification: object; data: Data }) {
  emit('rnfb_messaging_message_received', message);
}

/** Somebody taps a message that arrived while the app was not open. */
export function tapMessage(data: Data, { startsApp }: Tap) {
  keptMessages = [{ data }];
  if (!startsApp) emit('rnfb_messaging_notification_opened', { data });
}

/** Somebody leaves the app and taps a notification that it had shown. */
export function tapShown(data: Data, { startsApp }: Tap) {
  const detail = { notification: { data }, pressAction: { id: 'default' } };
  const press = { type: 1, detail };
  keptPresses = [detail];
  if (startsApp) return;
  if (Platform.OS === 'ios') emit('app.notifee.notification-event-background', press);
  else callApp('AppRegistry', 'startHeadlessTask', 1, 'app.notifee.notification-event', press);
}

Object.assign(nativeModules, {
  NativeRNFBTurboApp: {
    ...emitter,
    getConstants: () => ({
      NATIVE_FIREBASE_APPS: extra.hasGoogleServices
        ? [{ appConfig: { name: '[DEFAULT]' }, options: {} }]
        : [],
      FIREBASE_RAW_JSON: '{}',
    }),
    eventsNotifyReady() {},
    eventsAddListener() {},
    eventsRemoveListener() {},
  },
  NativeRNFBTurboMessaging: {
    getConstants() {
      if (!extra.hasGoogleServices) throw new Error('Default FirebaseApp is not initialized.');
      return {};
    },
    signalBackgroundMessageHandlerSet() {},
    getInitialNotification: async () => keptMessages.pop() ?? null,
    getToken: async () => (pushToken ??= `token ${++tokenCount}`),
    async deleteToken() {
      await new Promise((resolve) => setTimeout(resolve, 50));
      pushToken = undefined;
    },
  },
  NotifeeApiModule: {
    ...emitter,
    displayNotification: async (notification: object) => void shown.push(notification),
    getInitialNotification: async () => keptPresses.pop() ?? null,
  },
});
