import { type Browser, type BrowserContextOptions, type Page, chromium } from 'playwright-core';
import { startServer } from '../../../local-backend/server';
import { findChromium } from '../../../scripts/checks/chromium';

const PHONE: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 2,
  hasTouch: true,
  isMobile: true,
  locale: 'ro-RO',
  timezoneId: 'Europe/Bucharest',
};

type Server = Awaited<ReturnType<typeof startServer>>;
type ServerOptions = Parameters<typeof startServer>[0];

export interface OpenedApp {
  server: Server;
  /** A phone of its own: nobody is signed in there. */
  openPage(address?: string, options?: BrowserContextOptions): Promise<Page>;
  /** Puts all phones away, with what still moves on them. */
  closePages(): Promise<void>;
  close(): Promise<void>;
}

/** The built app with a local backend of its own, in Chromium at phone size. */
export async function openApp(options: ServerOptions = {}): Promise<OpenedApp> {
  // Benchmarks and tests are started with it.
  const appFolder = process.env.LUMARO_WEB_APP;
  const [server, browser] = await Promise.all([
    startServer({ folder: null, appFolder, ...options }),
    launch(),
  ]);
  return {
    server,
    async openPage(address = '/', contextOptions = {}) {
      const context = await browser.newContext({ ...PHONE, ...contextOptions });
      const page = await context.newPage();
      await page.goto(new URL(address, server.url).href);
      return page;
    },
    async closePages() {
      await Promise.all(browser.contexts().map((context) => context.close()));
    },
    async close() {
      await browser.close();
      await server.stop();
    },
  };
}

/**
 * The suggestions below the address bar are two hidden pages for each one that is opened, which
 * cost more than the app. Chromium heeds this option only once: the others are Playwright's own.
 */
const SWITCHED_OFF = [
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  ...['AimEnabled', 'NetworkTimeServiceQuerying', 'OptimizationHints', 'PreconnectToSearch'],
  ...['AvoidUnnecessaryBeforeUnloadCheckSync', 'DestroyProfileOnBrowserClose', 'PaintHolding'],
  ...['HttpsFirstBalancedModeAutoEnable', 'HttpsUpgrades', 'MediaRouter'],
];

async function launch(): Promise<Browser> {
  return chromium.launch({
    executablePath: await findChromium(),
    args: [`--disable-features=${SWITCHED_OFF.join(',')}`],
  });
}
