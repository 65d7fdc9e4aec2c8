// Every check of the project. The last line counts what passed and what failed.
import { mkdtempSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import path from 'node:path';
import { bundle } from './build/bundle';
import { runCommand } from './build/command';
import { buildWeb } from './build/web';
import { findChromium } from './checks/chromium';
import { type TestCount, runJest } from './checks/jest';
import { NATIVE_PROJECTS, generateNativeProjects } from './checks/nativeProjects';
import { loadSampleWorld } from '../tests/support/sampleWorld';

const bundles = mkdtempSync(path.join(tmpdir(), 'lumaro-bundles-'));
/** Kept until a source changes, as is what the tools note in this folder. */
const webApp = path.resolve('.local/web');
const notes = path.resolve('.local/checks');
let passed = 0;
let failed = 0;

async function check(name: string, run: () => Promise<TestCount>) {
  const start = Date.now();
  const count = await run().catch((error: Error): TestCount => ({
    passed: 0,
    failed: 1,
    output: error.message,
  }));
  passed += count.passed;
  failed += count.failed;
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  console.log(`${count.failed === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
  if (count.failed > 0) console.log(count.output);
}

function tool(name: string, file: string, ...options: string[]) {
  return check(name, async () => {
    const program = path.resolve('node_modules', file);
    const { succeeded, output } = await runCommand(process.execPath, [program, ...options]);
    return { passed: succeeded ? 1 : 0, failed: succeeded ? 0 : 1, output };
  });
}

function step(name: string, run: () => Promise<unknown>) {
  return check(name, async () => {
    await run();
    return { passed: 1, failed: 0, output: '' };
  });
}

async function phoneBundles() {
  for (const platform of ['android', 'ios'] as const) {
    await step(`bundle: ${platform}`, () => bundle(platform, path.join(bundles, platform), {}));
  }
}

function types(side: string, config: string) {
  const file = path.join(notes, `${config}.tsbuildinfo`);
  const options = ['-p', config, '--incremental', '--tsBuildInfoFile', file];
  return tool(`types: ${side}`, 'typescript/bin/tsc', ...options);
}

async function staticChecks() {
  await types('phones', 'tsconfig.json');
  await types('browser', 'tsconfig.web.json');
  await types('tools', 'tsconfig.tools.json');
  const cache = ['--cache', `--cache-location=${path.join(notes, 'prettier')}`];
  const options = ['--check', '--log-level=warn', ...cache, '.'];
  await tool('formatting', 'prettier/bin/prettier.cjs', ...options);
}

const lint = () => tool('lint', 'eslint/bin/eslint.js', '.', '--max-warnings=0');

async function nativeProjects() {
  for (const values of NATIVE_PROJECTS) {
    await check(`native projects with ${values}`, async () => {
      const { succeeded, output } = await generateNativeProjects(values);
      return { passed: succeeded ? 1 : 0, failed: succeeded ? 0 : 1, output };
    });
  }
}

async function phoneTests() {
  // Made once here rather than by each system.
  await loadSampleWorld();
  await check('phone tests: ios', () => runJest('ios', { workers: 1 }));
  await check('phone tests: android', () => runJest('android', { workers: 1 }));
}

async function browserTests() {
  // Made once here rather than by each worker.
  await loadSampleWorld();
  const chromium = await findChromium();
  const environment = { CHROMIUM: chromium, LUMARO_WEB_APP: webApp };
  // Each has a browser of its own, with processes beside it.
  const workers = Math.min(Math.ceil(availableParallelism() * 0.75), 6);
  return runJest('browser', { workers, environment });
}

async function main() {
  await Promise.all([
    staticChecks(),
    phoneBundles(),
    nativeProjects(),
    step('bundle: web', () => buildWeb(webApp)),
    // Beside the other static checks, as soon as the unit tests have left it room.
    check('unit tests', () => runJest('unit', { workers: 3 })).then(lint),
    phoneTests(),
  ]);
  // Alone, so that nothing slows the pages down.
  await check('browser tests', browserTests);
  console.log(`${passed} passed, ${failed} failed`);
  process.exitCode = failed === 0 ? 0 : 1;
}

void main().finally(() => rmSync(bundles, { recursive: true, force: true }));
