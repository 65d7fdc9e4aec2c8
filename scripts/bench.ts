// Runs every benchmark, one figure a line. Slow or fast, nothing fails here.
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { spawnSync } from 'node:child_process';
import { buildWeb } from './build/web';
import { findChromium } from './checks/chromium';

const wanted = process.argv.slice(2);
const files = ['src', 'local-backend', 'tests']
  .flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) =>
      path.join(folder, file),
    ),
  )
  .filter((file) => file.endsWith('.bench.ts'))
  .filter((file) => wanted.length === 0 || wanted.some((part) => file.includes(part)));

async function main() {
  const webApp = mkdtempSync(path.join(tmpdir(), 'lumaro-bench-'));
  try {
    const environment = { ...process.env };
    if (files.some((file) => file.startsWith('tests'))) {
      environment.CHROMIUM = await findChromium();
      environment.LUMARO_WEB_APP = webApp;
      await buildWeb(webApp);
    }
    for (const file of files) {
      if (file.startsWith('src')) {
        runInJest(file);
        continue;
      }
      spawnSync(process.execPath, ['--import', 'tsx', file], {
        stdio: 'inherit',
        env: environment,
      });
    }
  } finally {
    rmSync(webApp, { recursive: true, force: true });
  }
}

/** The app's own modules need its tests' surroundings. */
function runInJest(file: string): void {
  const jest = path.resolve('node_modules/jest/bin/jest.js');
  const { status, stderr } = spawnSync(process.execPath, [jest, file, '--runInBand'], {
    stdio: ['inherit', 'inherit', 'pipe'],
    encoding: 'utf8',
  });
  if (status !== 0) console.error(stderr);
}

void main();
