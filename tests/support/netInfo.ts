// The device's network, for tests in Node: they cut it with `setConnected(false)`.
export interface NetworkState {
  type: string;
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

type Listener = (state: NetworkState) => void;

const listeners = new Set<Listener>();
let state: NetworkState = { type: 'wifi', isConnected: true, isInternetReachable: true };

export function setConnected(
  isConnected: boolean,
  isInternetReachable: boolean | null = isConnected,
) {
  state = { type: isConnected ? 'wifi' : 'none', isConnected, isInternetReachable };
  for (const listener of [...listeners]) listener(state);
}

export default {
  fetch: async () => state,
  addEventListener(listener: Listener) {
    listeners.add(listener);
    listener(state);
    return () => {
      listeners.delete(listener);
    };
  },
};
