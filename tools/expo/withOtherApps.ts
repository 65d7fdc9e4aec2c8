import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const KINDS = [
  { action: 'VIEW', data: { 'android:scheme': 'tel' } },
  { action: 'VIEW', data: { 'android:scheme': 'mailto' } },
  // The apps that a link can be shared with.
  { action: 'SEND', data: { 'android:mimeType': 'text/plain' } },
];

/** Android tells of other apps only if they take one of the kinds named here. */
export const withOtherApps: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    const intents = KINDS.map(({ action, data }) => ({
      action: [{ $: { 'android:name': `android.intent.action.${action}` } }],
      data: [{ $: data }],
    }));
    const [queries = {}, ...others] = manifest.queries ?? [];
    const present = queries.intent ?? [];
    const known = present.map((intent) => JSON.stringify(intent));
    const missing = intents.filter((intent) => !known.includes(JSON.stringify(intent)));
    manifest.queries = [{ ...queries, intent: [...present, ...missing] }, ...others];
    return project;
  });
