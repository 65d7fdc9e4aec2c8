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
  let wasOnline = true;
  return observeInternet((isOnline) => {
    const isBack = isOnline && !wasOnline;
    wasOnline = isOnline;
    if (isBack) onReturn();
  });
}
