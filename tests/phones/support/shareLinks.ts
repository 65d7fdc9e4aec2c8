import { existsSync, readFileSync } from 'node:fs';
import { emit, emitter, nativeModules } from './nativeModules';

/** Native code reads a copy of this file at launch, if there is one. */
const SETTINGS = 'assets/branch.json';
const settings = existsSync(SETTINGS) ? JSON.parse(readFileSync(SETTINGS, 'utf8')) : {};

let answer: object | null = null;
let askService = () => {};

/** Somebody taps a link while the app is closed, and the link service answers at once. */
export function startWithLink(params: Record<string, unknown>) {
  askService = () => {
    answer = { params: { '+clicked_branch_link': true, ...params }, error: null, uri: null };
    emit('RNBranch.initSessionSuccess', answer);
  };
  if (!settings.deferInitForPluginRuntime) askService();
}

Object.assign(nativeModules, {
  RNBranchEventEmitter: emitter,
  RNBranch: {
    INIT_SESSION_START: 'RNBranch.initSessionStart',
    INIT_SESSION_SUCCESS: 'RNBranch.initSessionSuccess',
    INIT_SESSION_ERROR: 'RNBranch.initSessionError',
    redeemInitSessionResult: async () => answer,
    createUniversalObject: async () => ({ ident: 'shared' }),
    // So iOS leaves it when somebody turns back.
    showShareSheet: () => new Promise(() => {}),
    notifyNativeToInit() {
      if (settings.deferInitForPluginRuntime) askService();
    },
  },
});
