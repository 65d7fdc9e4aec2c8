import { createHash, randomUUID } from 'node:crypto';
import { extra } from '../../support/expoConstants';
import { emitter, nativeModules } from './nativeModules';

const SCREEN = { width: 393, height: 852, scale: 3, fontScale: 1 };
export const NETWORK = { type: 'wifi', isConnected: true, isInternetReachable: true, details: {} };

/** Their packages look for them when they are loaded; no test asks them for anything. */
const UNUSED = [
  'ExpoDevice',
  'ExpoIntentLauncher',
  'ExpoLocalization',
  'ExpoLocation',
  'ExpoMailComposer',
  'ExpoStoreReview',
  'ExpoWebBrowser',
  'FileReaderModule',
  'ImageLoader',
  'KeyboardObserver',
  'LocationModuleNext',
  'RNAppleAuthModule',
  'RNAppleAuthModuleAndroid',
  'RNCDatePicker',
  'RNCMaterialDatePicker',
  'RNCMaterialTimePicker',
  'RNCTimePicker',
  'RNMapsAirModule',
];

/** What would end the app on a phone, or leave its screen white or a list empty. */
export const crashes: string[] = [];

const constants = (values: object) => ({ getConstants: () => values });
const stored = new Map<string, string>();
const unused = { ...emitter, ...constants({}) };

export const openedLinks: string[] = [];

/** What the screen reader was told to say. */
export const announcements: string[] = [];

const screenReader = {
  ...emitter,
  getCurrentVoiceOverState: (answer: (isOn: boolean) => void) => answer(false),
  isTouchExplorationEnabled: (answer: (isOn: boolean) => void) => answer(false),
  announceForAccessibility: (text: string) => announcements.push(text),
};

const links = {
  ...emitter,
  getInitialURL: async () => null,
  // On iOS 16 an address with a space is none.
  canOpenURL: async (url: string) => !url.includes(' '),
  openURL: async (url: string) => {
    openedLinks.push(url);
  },
};

Object.assign(nativeModules, Object.fromEntries(UNUSED.map((name) => [name, unused])), {
  AccessibilityInfo: screenReader,
  AccessibilityManager: screenReader,
  AppState: {
    ...emitter,
    ...constants({ initialAppState: 'active' }),
    getCurrentAppState: (answer: (state: object) => void) => answer({ app_state: 'active' }),
  },
  DeviceInfo: constants({ Dimensions: { window: SCREEN, screen: SCREEN } }),
  ExceptionsManager: {
    // What the console is told as an error comes here, too, and does no harm otherwise.
    reportException({ message }: Error) {
      const isListEmpty = message.includes('indexes.json lacks');
      if (isListEmpty || !message.startsWith('console.error: ')) crashes.push(message);
    },
  },
  ExpoAsset: { downloadAsync: async () => 'file:///asset' },
  ExpoCrypto: {
    randomUUID,
    digestStringAsync: async (_algorithm: string, text: string) =>
      createHash('sha256').update(text).digest('hex'),
  },
  ExpoCryptoAES: { EncryptionKey: class {}, SealedData: class {} },
  ExponentConstants: { manifest: { extra } },
  IntentAndroid: links,
  LinkingManager: links,
  NativeMicrotasksCxx: { queueMicrotask },
  NativePerformanceCxx: { now: performance.now.bind(performance), getEventCounts: () => [] },
  // Every flag has its default.
  NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => null }),
  PlatformConstants: constants({ osVersion: '18.5', Version: 36 }),
  RNCAsyncStorage: {
    multiGet: (keys: string[], answer: (errors: null, entries: unknown[]) => void) =>
      answer(
        null,
        keys.map((key) => [key, stored.get(key) ?? null]),
      ),
    multiSet(entries: [string, string][], answer: () => void) {
      for (const [key, value] of entries) stored.set(key, value);
      answer();
    },
    multiRemove(keys: string[], answer: () => void) {
      for (const key of keys) stored.delete(key);
      answer();
    },
  },
  RNCSafeAreaContext: constants({
    initialWindowMetrics: {
      insets: { top: 59, bottom: 34, left: 0, right: 0 },
      frame: { x: 0, y: 0, width: SCREEN.width, height: SCREEN.height },
    },
  }),
  RNCNetInfo: { ...emitter, configure() {}, getCurrentState: async () => NETWORK },
  SourceCode: constants({ scriptURL: '' }),
  StatusBarManager: {
    ...constants({ HEIGHT: 59 }),
    setStyle() {},
    setHidden() {},
    setNetworkActivityIndicatorVisible() {},
    setColor() {},
    setTranslucent() {},
  },
});
