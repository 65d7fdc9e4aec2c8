import type { BrowserContextOptions } from 'playwright-core';
import { lumaroBackend } from '../../../local-backend/lumaroBackend';
import { loadSampleWorld } from '../../support/sampleWorld';
import { type OpenedApp, openApp } from './openApp';
import { signedIn } from './signedIn';

export async function openSampleApp(): Promise<OpenedApp> {
  return openApp({ backend: lumaroBackend, snapshot: await loadSampleWorld() });
}

/** The app with the sample world, for all tests of a file. Each has its own phones and network. */
export function useSampleApp() {
  let app: OpenedApp;
  beforeAll(async () => {
    app = await openSampleApp();
  });
  afterEach(async () => {
    Object.assign(app.server.flags, { stall: false, delay: 0 });
    await app.closePages();
  });
  afterAll(() => app.close());

  const openPage: OpenedApp['openPage'] = (address, options) => app.openPage(address, options);
  return {
    get server() {
      return app.server;
    },
    openPage,
    /** "ana" signs in as ana@lumaro.test. */
    openAs: async (name: string, address = '/', more: BrowserContextOptions = {}) =>
      openPage(address, { ...(await signedIn(app.server, `${name}@lumaro.test`)), ...more }),
  };
}
