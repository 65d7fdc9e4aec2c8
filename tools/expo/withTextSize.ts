import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const { getMainActivityOrThrow } = AndroidConfig.Manifest;

/**
 * The app begins anew with its screen, and what was typed is gone, unless it takes the change itself.
 * Not that of the display's size: React Native may not measure its texts again then.
 */
export const withTextSize: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const { $: screen } = getMainActivityOrThrow(project.modResults);
    const changes = `${screen['android:configChanges']}|fontScale|fontWeightAdjustment`.split('|');
    screen['android:configChanges'] = [...new Set(changes)].join('|');
    return project;
  });
