import NetInfo from '@react-native-community/netinfo';
import type { Stop } from './stop.types';

/** Tells at once and after each change whether the Internet is known to answer. */
export function observeInternet(onReport: (isOnline: boolean) => void): Stop {
  return NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
    onReport(Boolean(isConnected && isInternetReachable)),
  );
}
