import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { dependencies } from '../../package.json';

const MANIFEST = 'src/main/AndroidManifest.xml';

const USED = new Set(
  [
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'ACCESS_MEDIA_LOCATION',
    'ACCESS_NETWORK_STATE',
    'ACCESS_WIFI_STATE',
    'CAMERA',
    'INTERNET',
    'POST_NOTIFICATIONS',
    'VIBRATE',
    'WAKE_LOCK',
    'WRITE_EXTERNAL_STORAGE',
  ].map((name) => `android.permission.${name}`),
);

/** Those of Facebook's, Google's and Branch's libraries, which only a build brings. */
const OF_LIBRARIES = [
  'com.google.android.gms.permission.AD_ID',
  ...['AD_ID', 'ATTRIBUTION', 'CUSTOM_AUDIENCE', 'TOPICS'].map(
    (name) => `android.permission.ACCESS_ADSERVICES_${name}`,
  ),
];

/** What the built app would ask Android for without need: a build adds what its packages want. */
export function unusedPermissions(project: string): string[] {
  const own = permissions(path.join(project, 'android/app', MANIFEST));
  const removed = own.filter(({ tag }) => tag.includes('tools:node="remove"'));
  const ofPackages = Object.keys(dependencies)
    .map((name) => path.join('node_modules', name, 'android', MANIFEST))
    .filter((file) => existsSync(file))
    .flatMap(permissions);
  const wanted = new Set([...own, ...ofPackages].map(({ name }) => name).concat(OF_LIBRARIES));
  for (const { name } of removed) wanted.delete(name);
  return [...wanted].filter((name) => !USED.has(name));
}

function permissions(file: string): { tag: string; name: string }[] {
  const tags = readFileSync(file, 'utf8').matchAll(
    /<uses-permission[^>]*android:name="(.*?)"[^>]*>/g,
  );
  return [...tags].map(([tag, name = '']) => ({ tag, name }));
}
