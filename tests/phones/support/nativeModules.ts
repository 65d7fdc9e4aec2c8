import { installExpoGlobalPolyfill } from 'expo-modules-core/src/polyfill/dangerous-internal';

type CallableModule = Record<string, (...values: unknown[]) => unknown>;

/** What native code offers to the packages, under the names they ask for. */
export const nativeModules: Record<string, unknown> = {};

/** Node's own, before React Native and Expo put theirs in its place. */
export const networkFetch = globalThis.fetch;
export const NetworkAbort = globalThis.AbortController;

/** What every native module with events has. */
export const emitter = { addListener() {}, removeListeners() {} };

const callableModules = new Map<string, () => CallableModule>();

/** Calls the app's JavaScript, as native code does. */
export function callApp(module: string, method: string, ...values: unknown[]) {
  callableModules
    .get(module)?.()
    [method]?.(...values);
}

export function emit(event: string, body: unknown) {
  callApp('RCTDeviceEventEmitter', 'emit', event, body);
}

/** What happens to the map. */
const directEventTypes = {
  topMapReady: { registrationName: 'onMapReady' },
  topRegionChangeComplete: { registrationName: 'onRegionChangeComplete' },
};

/** What JavaScript learns from the system about the packages' own views. */
const packageViews = new Proxy(
  {},
  {
    get: (_, name) =>
      /^(RN|AIR)/.test(String(name)) ? { NativeProps: {}, directEventTypes } : undefined,
  },
);

installExpoGlobalPolyfill();
Object.assign(globalThis.expo, { modules: nativeModules });
Object.assign(globalThis, {
  RN$Bridgeless: true,
  RN$registerCallableModule(name: string, load: () => CallableModule) {
    let loaded: CallableModule | undefined;
    callableModules.set(name, () => (loaded ??= load()));
  },
  nativeModuleProxy: nativeModules,
  requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(Date.now()), 16),
  cancelAnimationFrame: clearTimeout,
  RN$LegacyInterop_UIManager_getConstants: () => packageViews,
  // iPhones have Apple's map only.
  __nativeComponentRegistry__hasComponent: (name: string) => name !== 'AIRGoogleMap',
});
