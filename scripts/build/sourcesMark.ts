import { createHash } from 'node:crypto';
import { readdirSync, lstatSync } from 'node:fs';
import path from 'node:path';
import { valuesInCode } from '../../tools/expo/buildValues';
import { filesIn } from './filesIn';

/** What lies beside the app: no build reads it. */
const APART = new Set([
  '.git',
  '.local',
  '.expo',
  'dist',
  'android',
  'ios',
  'local-backend',
  'tests',
]);
const PACKAGES = 'node_modules';

/** A text that is another one as soon as anything has changed that the app is built from. */
export function sourcesMark(values: Record<string, string>): string {
  const hash = createHash('sha256');
  hash.update(valuesInCode({ ...process.env, ...values }));
  for (const file of sourceFiles()) {
    const { size, mtimeMs } = lstatSync(file);
    hash.update(`${file} ${size} ${mtimeMs}\n`);
  }
  return hash.digest('hex');
}

function sourceFiles(): string[] {
  const files = readdirSync('.', { withFileTypes: true })
    .filter(({ name }) => !APART.has(name) && name !== PACKAGES)
    .flatMap((entry) => (entry.isDirectory() ? filesIn(entry.name) : entry.name));
  // npm writes it whenever it has installed something.
  return [...files, path.join(PACKAGES, '.package-lock.json')];
}
