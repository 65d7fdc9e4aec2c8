// Lets this file import others written in TypeScript.
import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { buildValues, firebaseProject } from './tools/expo/buildValues';
import { plugins } from './tools/expo/plugins';
import { withOtherApps } from './tools/expo/withOtherApps';

const { env } = process;
const values = buildValues(env);
const identifier = env.APP_IDENTIFIER || 'app.lumaro';
const linkDomain = env.BRANCH_DOMAIN;

const config: ExpoConfig = {
  name: 'Lumaro',
  slug: 'lumaro',
  scheme: 'lumaro',
  version: values.LUMARO_APP_VERSION_NUMBER || '1.0.0',
  orientation: 'portrait',
  icon: './assets/app/icon.png',
  platforms: ['ios', 'android', 'web'],
  web: { output: 'single', bundler: 'metro', favicon: './assets/app/favicon.png' },
  ios: {
    bundleIdentifier: identifier,
    buildNumber: values.LUMARO_APP_BUILD_NUMBER || '1',
    googleServicesFile: env.GOOGLE_SERVICES_PLIST,
    userInterfaceStyle: 'light',
    associatedDomains: linkDomain ? [`applinks:${linkDomain}`] : undefined,
    entitlements: {
      'aps-environment': 'development',
      'com.apple.developer.applesignin': ['Default'],
    },
    infoPlist: {
      LSApplicationQueriesSchemes: ['https', 'tel', 'telprompt', 'mailto'],
      UIBackgroundModes: ['remote-notification'],
    },
  },
  android: {
    package: identifier,
    versionCode: Number(values.LUMARO_APP_BUILD_NUMBER) || 1,
    googleServicesFile: env.GOOGLE_SERVICES_JSON,
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    adaptiveIcon: {
      foregroundImage: './assets/app/adaptive_foreground.png',
      backgroundImage: './assets/app/adaptive_background.png',
      monochromeImage: './assets/app/adaptive_monochrome.png',
    },
    intentFilters: linkDomain ? [opensLinksOf(linkDomain)] : undefined,
  },
  plugins: plugins(env),
  extra: {
    values,
    firebase: firebaseProject(env),
    localBackend: env.LOCAL_BACKEND_URL || undefined,
    hasGoogleMaps: Boolean(env.GOOGLE_MAPS_IOS_KEY),
  },
};

function opensLinksOf(host: string) {
  return {
    action: 'VIEW',
    autoVerify: true,
    data: { scheme: 'https', host },
    category: ['BROWSABLE', 'DEFAULT'],
  };
}

export default withOtherApps(config);
