import { readFileSync } from 'node:fs';
import path from 'node:path';
import { runCommand } from '../build/command';

/** What would end a generated project's build or launch, or keep the app out of the shop. */
export async function iphoneFaults(project: string, isPaidFor: boolean): Promise<string[]> {
  const read = (file: string) => readFileSync(path.join(project, 'ios/Lumaro', file), 'utf8');
  const info = read('Info.plist');
  const entitlements = read('Lumaro.entitlements');
  const isEntitled = ['aps-environment', 'applesignin'].map((name) => entitlements.includes(name));
  const startsFirebase = read('AppDelegate.swift').includes('FirebaseApp.configure()');
  const showsBridge = read('Lumaro-Bridging-Header.h').includes('RCTBridge.h');
  const faults = {
    'Info.plist names no scenes.': !info.includes('UIApplicationSceneManifest'),
    'Info.plist gives a reason in English.': info.includes('>Allow $('),
    'The entitlements are not those of the account.': isEntitled.includes(!isPaidFor),
    'Firebase is not started, or has no project.': startsFirebase !== isPaidFor,
    "Swift may not find React Native's bridge.": !showsBridge,
    // See react-native.config.js.
    "Crashlytics' phase ends the build.": (await packages(project)).includes('Crashlytics Conf'),
  };
  return Object.entries(faults).flatMap(([fault, isFound]) => (isFound ? [fault] : []));
}

/** The packages that an iPhone build links, with their build phases. */
async function packages(folder: string): Promise<string> {
  const tool = path.resolve('node_modules/expo/bin/autolinking');
  const options = [tool, 'react-native-config', '--json', '--platform', 'ios'];
  const { succeeded, output } = await runCommand(process.execPath, options, { folder });
  if (!succeeded) throw new Error(output);
  return output;
}
