import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const { ensureToolsAvailable, getMainApplicationOrThrow, removeMetaDataItemFromMainApplication } =
  AndroidConfig.Manifest;

/** How Android shows a push message by itself, while the app is not open. */
export const withPushDefaults: ConfigPlugin<{ channelId: string }> = (config, { channelId }) =>
  withAndroidManifest(config, (project) => {
    const manifest = ensureToolsAvailable(project.modResults);
    const application = getMainApplicationOrThrow(manifest);
    const defaults = [
      replacing('channel_id', 'android:value', channelId),
      replacing('color', 'android:resource', '@color/colorPrimary'),
    ];
    for (const { $ } of defaults) {
      removeMetaDataItemFromMainApplication(application, $['android:name']);
    }
    application['meta-data'] = [...(application['meta-data'] ?? []), ...defaults];
    project.modResults = manifest;
    return project;
  });

/** Firebase's package has values of its own, which would win. */
function replacing(name: string, attribute: string, value: string) {
  return {
    $: {
      'android:name': `com.google.firebase.messaging.default_notification_${name}`,
      [attribute]: value,
      'tools:replace': attribute,
    },
  };
}
