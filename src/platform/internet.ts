import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { askCloud } from './cloud/askCloud';
import { hasNetwork } from './network';
import { Observers } from './observers';
import type { Stop } from './stop.types';

/** Those that the phone hasn't noticed. */
const unnoticedReturns = new Observers<void>();

/** Behind some VPNs Android never sees the Internet that is there. */
export function isInternetInDoubt(state: NetInfoState): boolean {
  return state.isInternetReachable === false && hasNetwork(state);
}

/** Tells at once and after each change whether the Internet is known to answer. */
export function observeInternet(onReport: (isOnline: boolean) => void): Stop {
  let latest: NetInfoState;
  return NetInfo.addEventListener((state) => {
    latest = state;
    if (!isInternetInDoubt(state)) return onReport(Boolean(state.isInternetReachable));
    void askCloud().then((time) => state === latest && onReport(time !== null));
  });
}

/** Tells whenever the Internet answers again after a break. */
export function observeInternetReturn(onReturn: () => void): Stop {
  let isBroken = false;
  const stopPhone = NetInfo.addEventListener(({ isInternetReachable }) => {
    // In between it isn't known.
    if (isInternetReachable === false) {
      isBroken = true;
    } else if (isBroken && isInternetReachable) {
      isBroken = false;
      onReturn();
    }
  });
  const stopOthers = unnoticedReturns.observe(onReturn);
  return () => {
    stopPhone();
    stopOthers();
  };
}

export function isReturnAwaited(): boolean {
  return unnoticedReturns.isObserved;
}

/** In a dead spot the phone may go on believing in its connection. */
export function announceInternetReturn(): void {
  unnoticedReturns.notify();
}
