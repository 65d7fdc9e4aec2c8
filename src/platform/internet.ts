import NetInfo from '@react-native-community/netinfo';
import type { Stop } from './stop.types';

/** Tells at once and after each change whether the Internet is known to answer. */
export function observeInternet(onReport: (isOnline: boolean) => void): Stop {
  return NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
    onReport(Boolean(isConnected && isInternetReachable)),
  );
}

/** Tells whenever the Internet answers again after a break. */
export function observeInternetReturn(onReturn: () => void): Stop {
  let isBroken = false;
  return NetInfo.addEventListener(({ isConnected, isInternetReachable }) => {
    // In between it isn't known.
    if (isConnected === false || isInternetReachable === false) {
      isBroken = true;
    } else if (isBroken && isInternetReachable) {
      isBroken = false;
      onReturn();
    }
  });
}
