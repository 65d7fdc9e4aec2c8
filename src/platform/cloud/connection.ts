import NetInfo from '@react-native-community/netinfo';
import { hasNetwork } from '../network';
import { operatingSystem } from '../operatingSystem';
import { askCloud } from './askCloud';
import { CloudError } from './CloudError';

/** How long the cloud may take, in milliseconds. */
export const AnswerLimit = {
  document: 8_000,
  callable: 20_000,
  /** Without any progress; a slow upload that moves is left alone. */
  upload: 20_000,
  /** Until streams to the database that have answered sooner are opened anew. */
  silence: 2_000,
  /** Until those are opened anew that took their place; in time for who tries again. */
  secondStreams: 5_000,
  /** The same on a slow network, which needs time to open them. */
  newStreams: 20_000,
};

export function connectionLost(): CloudError {
  return new CloudError('firestore/unavailable', 'There is no connection to the cloud.');
}

type Listener = (isConnected: boolean) => void;

const listeners = new Set<Listener>();
let isConnected = true;
let isWatching = false;

function watchNetwork() {
  if (isWatching) return;
  isWatching = true;
  NetInfo.addEventListener((state) => {
    const connected = hasNetwork(state);
    // A VPN may wait for somebody to send something. Until then an iPhone has no network.
    if (!connected && operatingSystem === 'ios') void askCloud();
    if (connected === isConnected) return;
    isConnected = connected;
    for (const listener of [...listeners]) listener(connected);
  });
}

export function hasConnection(): boolean {
  watchNetwork();
  return isConnected;
}

/** Tells of each loss and return of the device's network. */
export function observeConnection(listener: Listener): () => void {
  watchNetwork();
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** The answer, or "unavailable": at once without a network, and after `limit` without an answer. */
export function answerWithin<T>(
  limit: number,
  ask: (isGivenUp: () => boolean) => Promise<T>,
): Promise<T> {
  if (!hasConnection()) return Promise.reject(connectionLost());
  return new Promise((resolve, reject) => {
    let isGivenUp = false;
    const giveUp = () => {
      isGivenUp = true;
      end();
      reject(connectionLost());
    };
    const timer = setTimeout(giveUp, limit);
    const stopObserving = observeConnection((connected) => {
      if (!connected) giveUp();
    });
    const end = () => {
      clearTimeout(timer);
      stopObserving();
    };
    ask(() => isGivenUp)
      .then(resolve, reject)
      .finally(end);
  });
}
