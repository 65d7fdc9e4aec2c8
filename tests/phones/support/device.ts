import { createHash, randomUUID } from 'node:crypto';
import { extra } from '../../support/expoConstants';
import { emitter, nativeModules } from './nativeModules';

const SCREEN = { width: 393, height: 852, scale: 3, fontScale: 1 };
const NETWORK = { type: 'wifi', isConnected: true, isInternetReachable: true, details: {} };

/** Their packages look for them when they are loaded; no test asks them for anything. */
const UNUSED = [
  'ExpoAsset',
  'ExpoDevice',
  'ExpoLocalization',
  'ExpoSQLite',
  'FileReaderModule',
  'RNAppleAuthModule',
  'RNAppleAuthModuleAndroid',
  'RNGoogleSignin',
];

const constants = (values: object) => ({ getConstants: () => values });
const stored = new Map<string, string>();
const unused = { ...emitter, ...constants({}) };

Object.assign(nativeModules, Object.fromEntries(UNUSED.map((name) => [name, unused])), {
  DeviceInfo: constants({ Dimensions: { window: SCREEN, screen: SCREEN } }),
  ExpoCrypto: {
    randomUUID,
    digestStringAsync: async (_algorithm: string, text: string) =>
      createHash('sha256').update(text).digest('hex'),
  },
  ExpoCryptoAES: { EncryptionKey: class {}, SealedData: class {} },
  ExponentConstants: { manifest: { extra } },
  NativeMicrotasksCxx: { queueMicrotask },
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
  RNCNetInfo: { ...emitter, configure() {}, getCurrentState: async () => NETWORK },
  SourceCode: constants({ scriptURL: '' }),
});
