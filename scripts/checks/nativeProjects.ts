import {
  copyFileSync,
  cpSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { isDeepStrictEqual } from 'node:util';
import { type Outcome, runCommand } from '../build/command';
import { iphoneFaults } from './iphoneFaults';
import { sampleServices } from './sampleServices';
import { unusedPermissions } from './unusedPermissions';

const LEFT_OUT = new Set([
  'node_modules',
  '.git',
  '.local',
  '.expo',
  '.env',
  'dist',
  'android',
  'ios',
]);

/** The values that a build may have. */
export const NATIVE_PROJECTS = ['every service', 'the local backend', 'an unfilled .env'] as const;

interface Adaptation {
  file: string;
  text: string;
  fault: string;
}

/** What the app's own plugins change in Android's project. */
const ADAPTED: Adaptation[] = [
  {
    file: 'build.gradle',
    text: 'branch.android.buildFeatures.buildConfig = true',
    fault: "Gradle ends at Branch's package.",
  },
  {
    file: 'app/src/main/java/app/lumaro/MainActivity.kt',
    text: 'if (wasShown) super.onNewIntent',
    fault: 'A link may end the app on Android.',
  },
  {
    file: 'app/src/main/java/app/lumaro/MainApplication.kt',
    text: 'protocols(listOf(Protocol.HTTP_1_1))',
    fault: 'After a dead spot Android waits for a lost connection.',
  },
  {
    file: 'app/src/main/AndroidManifest.xml',
    text: '|fontScale',
    fault: 'On Android another text size empties forms.',
  },
];

/** Generates both native projects, with every plugin, in a copy of the project, and looks at them. */
export async function generateNativeProjects(
  values: (typeof NATIVE_PROJECTS)[number],
): Promise<Outcome> {
  const copy = mkdtempSync(path.join(tmpdir(), 'lumaro-native-'));
  try {
    cpSync('.', copy, {
      recursive: true,
      filter: (source) => !LEFT_OUT.has(path.relative('.', source)),
    });
    symlinkSync(path.resolve('node_modules'), path.join(copy, 'node_modules'), 'junction');
    if (values === 'an unfilled .env') {
      copyFileSync('.env.example', path.join(copy, '.env'));
    }
    const hasServices = values === 'every service';
    const isLocal = values === 'the local backend';
    const environment: Record<string, string> = {
      ...(hasServices && sampleServices(copy)),
      ...(isLocal && { LOCAL_BACKEND_URL: 'http://192.168.1.10:8080' }),
    };
    const expo = path.resolve('node_modules/expo/bin/cli');
    const generate = (option: '--clean' | '--no-clean') =>
      runCommand(
        process.execPath,
        [expo, 'prebuild', '--no-install', option, '--platform', 'all'],
        { folder: copy, environment: { ...environment, CI: '1' } },
      );
    const outcome = await generate('--clean');
    if (!outcome.succeeded) return outcome;
    const unused = unusedPermissions(copy).map((name) => `Nothing in the app uses ${name}.`);
    const faults = [...(await iphoneFaults(copy, hasServices)), ...unused];
    if (takesPlainHttp(copy) !== isLocal) faults.push('Android takes plain HTTP, or has to.');
    faults.push(
      ...ADAPTED.filter((adapted) => !isAdapted(copy, adapted)).map(({ fault }) => fault),
    );
    const generated = nativeFiles(copy);
    await generate('--no-clean');
    if (!isDeepStrictEqual(nativeFiles(copy), generated)) {
      faults.push('A second "expo prebuild" changes the projects.');
    }
    return { succeeded: faults.length === 0, output: faults.join('\n') };
  } finally {
    rmSync(copy, { recursive: true, force: true });
  }
}

function nativeFiles(project: string): Map<string, string> {
  const files = ['android', 'ios'].flatMap((folder) =>
    readdirSync(path.join(project, folder), { recursive: true, withFileTypes: true }),
  );
  return new Map(
    files.flatMap((file) => {
      const location = path.join(file.parentPath, file.name);
      return file.isFile() ? [[location, readFileSync(location, 'latin1')]] : [];
    }),
  );
}

function takesPlainHttp(project: string): boolean {
  const manifest = path.join(project, 'android/app/src/main/AndroidManifest.xml');
  return readFileSync(manifest, 'utf8').includes('usesCleartextTraffic="true"');
}

function isAdapted(project: string, { file, text }: Adaptation): boolean {
  return readFileSync(path.join(project, 'android', file), 'utf8').includes(text);
}
