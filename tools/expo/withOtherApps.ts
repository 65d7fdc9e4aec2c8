import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const SCHEMES = ['tel', 'mailto'];

/** Android tells whether another app can open an address only for the kinds named here. */
export const withOtherApps: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    const intents = SCHEMES.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    const [queries = {}, ...others] = manifest.queries ?? [];
    manifest.queries = [{ ...queries, intent: [...(queries.intent ?? []), ...intents] }, ...others];
    return project;
  });
