import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { askCloud } from './cloud/askCloud';
import { hasNetwork } from './network';
import { Observers } from './observers';
import type { Stop } from './stop.types';

/** Between two questions to a cloud that is silent, in milliseconds. */
const PAUSE = 10_000;

/** Those that the phone hasn't noticed. */
const unnoticedReturns = new Observers<void>();

/** Tells at once and after each change whether the Internet answers, as soon as that is known. */
export function observeInternet(onReport: (isOnline: boolean) => void): Stop {
  let latest: NetInfoState | undefined;
  // The phone, which sees no Internet, wouldn't tell when the cloud answers again.
  const askUntilAnswered = async (state: NetInfoState) => {
    // It tells of one change in two steps.
    await Promise.resolve();
    while (state === latest) {
      const isOnline = (await askCloud()) !== null;
      if (state !== latest) return;
      onReport(isOnline);
      if (isOnline) return;
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    }
  };
  const stop = NetInfo.addEventListener((state) => {
    if (state === latest) return;
    latest = state;
    const { isInternetReachable } = state;
    // Behind some VPNs, and where Google is blocked, phones never see the Internet that is there.
    if (isInternetReachable === false && hasNetwork(state)) void askUntilAnswered(state);
    else if (isInternetReachable !== null) onReport(Boolean(isInternetReachable));
  });
  return () => {
    latest = undefined;
    stop();
  };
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
