import { BackHandler } from 'react-native';
import type { Stop } from './stop.types';

/** Answers Android's back key; what the handler leaves alone goes on to who was there before. */
export function observeBackKey(handle: () => boolean): Stop {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handle);
  return () => subscription.remove();
}

export function leaveApp() {
  BackHandler.exitApp();
}
