import { accessSync, constants } from 'node:fs';
import path from 'node:path';
import { chromium } from 'playwright-core';
import { runCommand } from '../build/command';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The browser for the tests: the machine's own, else one that can be installed here. */
export async function findChromium(): Promise<string> {
  const present = process.env.CHROMIUM ?? onPath() ?? playwrights();
  if (present) return present;
  console.log('Installing Chromium…');
  const playwright = path.resolve('node_modules/playwright-core/cli.js');
  const download = await runCommand(process.execPath, [playwright, 'install', 'chromium']);
  const downloaded = playwrights();
  if (downloaded) return downloaded;
  if (process.getuid?.() === 0) await installPackage();
  const installed = onPath();
  if (installed) return installed;
  throw new Error(
    `The browser tests need Chromium: install it, or name it in CHROMIUM.\n${download.output}`,
  );
}

async function installPackage() {
  const environment = { DEBIAN_FRONTEND: 'noninteractive' };
  await runCommand('apt-get', ['update', '-qq'], { environment });
  const options = ['install', '-y', '-qq', '--no-install-recommends', 'chromium'];
  const { succeeded, output } = await runCommand('apt-get', options, { environment });
  if (!succeeded) console.error(output);
}

function onPath(): string | undefined {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  return folders
    .flatMap((folder) => NAMES.map((name) => path.join(folder, name)))
    .find(isExecutable);
}

function playwrights(): string | undefined {
  const file = chromium.executablePath();
  return isExecutable(file) ? file : undefined;
}

function isExecutable(file: string): boolean {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
