// Starts React Native and Expo as on a phone, above fakes of the native modules.
import './production';
import '@react-native/js-polyfills/error-guard';
import './nativeModules';
import './views';
import './device';
import './database';
import './files';
import './fileSystem';
import './photos';
import './notifications';
import './shareLinks';
import './facebook';
import './googleSignIn';
import 'react-native/setup-env';
import 'expo';

// Jest reads every listed global once a file is done; these would load the whole renderer then.
for (const [name, property] of Object.entries(Object.getOwnPropertyDescriptors(globalThis))) {
  if (property.get) Object.defineProperty(globalThis, name, { ...property, enumerable: false });
}

// How the app and its packages start is no news here.
const START = /^(Running "|Initializing |Configuration values:|Environment: |=+$)/;
const log = console.log.bind(console);
console.log = console.info = (...values: unknown[]) => {
  if (!START.test(String(values[0]))) log(...values);
};
