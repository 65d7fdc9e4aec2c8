import { Platform } from 'react-native';
import { extra } from '../../support/expoConstants';
import { crashes } from './device';
import { emitter, nativeModules } from './nativeModules';

/** Without Google's file an iPhone shows an error above the app. */
async function configure() {
  const isFound = Platform.OS === 'android' || extra.hasGoogleServices;
  if (!isFound) crashes.push('GoogleService-Info.plist was not found');
}

/** A released iPhone app ends. */
async function signIn() {
  crashes.push('No active configuration');
}

const playServicesAvailable = async () => true;
const signOut = async () => null;
const functions = { configure, playServicesAvailable, signIn, signOut };

Object.assign(nativeModules, {
  RNGoogleSignin: { ...emitter, getConstants: () => ({}), ...functions },
});
