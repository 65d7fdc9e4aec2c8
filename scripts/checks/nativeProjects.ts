import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { type Outcome, runCommand } from '../build/command';
import { sampleServices } from './sampleServices';

const LEFT_OUT = new Set(['node_modules', '.git', '.local', '.expo', 'dist', 'android', 'ios']);

/** Generates both native projects, with every plugin, in a copy of the project. */
export async function generateNativeProjects(): Promise<Outcome> {
  const copy = mkdtempSync(path.join(tmpdir(), 'lumaro-native-'));
  try {
    cpSync('.', copy, {
      recursive: true,
      filter: (source) => !LEFT_OUT.has(path.relative('.', source)),
    });
    symlinkSync(path.resolve('node_modules'), path.join(copy, 'node_modules'), 'junction');
    const expo = path.resolve('node_modules/expo/bin/cli');
    return await runCommand(
      process.execPath,
      [expo, 'prebuild', '--no-install', '--clean', '--platform', 'all'],
      { folder: copy, environment: { ...sampleServices(copy), CI: '1' } },
    );
  } finally {
    rmSync(copy, { recursive: true, force: true });
  }
}
