import path from 'node:path';
import { runCommand } from './command';

export type BundlePlatform = 'web' | 'android' | 'ios';

const EXPO = path.resolve('node_modules/expo/bin/cli');

/** Makes the production bundle of one platform. `values` are the build's `LUMARO_…` values. */
export async function bundle(
  platform: BundlePlatform,
  outputFolder: string,
  values: Record<string, string>,
): Promise<void> {
  const { succeeded, output } = await runCommand(
    process.execPath,
    [EXPO, 'export', '--platform', platform, '--output-dir', outputFolder],
    { environment: { ...values, CI: '1' } },
  );
  if (!succeeded) throw new Error(`The ${platform} bundle could not be built.\n${output}`);
}
