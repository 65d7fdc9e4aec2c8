// Lets this file import others written in TypeScript.
import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { colors } from './src/ui/kit/styles/colors';
import { blockedPermissions } from './tools/expo/blockedPermissions';
import {
  buildValues,
  firebaseProject,
  localBackend,
  withoutEmptyValues,
} from './tools/expo/buildValues';
import { plugins } from './tools/expo/plugins';
import { withBranchBuild } from './tools/expo/withBranchBuild';
import { withBranchHeader } from './tools/expo/withBranchHeader';
import { withFirebaseStart } from './tools/expo/withFirebaseStart';
import { withLightLook } from './tools/expo/withLightLook';
import { withOpenedIntents } from './tools/expo/withOpenedIntents';
import { withOtherApps } from './tools/expo/withOtherApps';
import { withPortrait } from './tools/expo/withPortrait';
import { withPushDefaults } from './tools/expo/withPushDefaults';
import { withSeparateConnections } from './tools/expo/withSeparateConnections';
import { withSharedLibraries } from './tools/expo/withSharedLibraries';
import { withTextSize } from './tools/expo/withTextSize';

const env = withoutEmptyValues(process.env);
const values = buildValues(env);
const identifier = env.APP_IDENTIFIER ?? 'app.lumaro';
const linkDomain = env.BRANCH_DOMAIN;
// One of the two alone counts for nothing.
const hasGoogleServices = Boolean(env.GOOGLE_SERVICES_JSON && env.GOOGLE_SERVICES_PLIST);

const config: ExpoConfig = {
  name: 'Lumaro',
  slug: 'lumaro',
  scheme: 'lumaro',
  version: values.LUMARO_APP_VERSION_NUMBER || '1.0.0',
  orientation: 'portrait',
  primaryColor: colors.primary,
  icon: './assets/app/icon.png',
  platforms: ['ios', 'android', 'web'],
  web: { lang: 'ro', output: 'single', bundler: 'metro', favicon: './assets/app/favicon.png' },
  ios: {
    bundleIdentifier: identifier,
    buildNumber: values.LUMARO_APP_BUILD_NUMBER || '1',
    googleServicesFile: hasGoogleServices ? env.GOOGLE_SERVICES_PLIST : undefined,
    userInterfaceStyle: 'light',
    associatedDomains: linkDomain ? [`applinks:${linkDomain}`] : undefined,
    // Free Apple accounts may build with neither, and neither works without Firebase.
    entitlements: hasGoogleServices
      ? { 'aps-environment': 'development', 'com.apple.developer.applesignin': ['Default'] }
      : undefined,
    infoPlist: {
      // The system's parts of the app speak its language: copy and paste, the camera, mails.
      CFBundleDevelopmentRegion: 'ro',
      CFBundleLocalizations: ['ro'],
      LSApplicationQueriesSchemes: ['https', 'tel', 'telprompt', 'mailto'],
      UIBackgroundModes: ['remote-notification'],
    },
  },
  android: {
    package: identifier,
    versionCode: Number(values.LUMARO_APP_BUILD_NUMBER) || 1,
    googleServicesFile: hasGoogleServices ? env.GOOGLE_SERVICES_JSON : undefined,
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    blockedPermissions,
    adaptiveIcon: {
      foregroundImage: './assets/app/adaptive_foreground.png',
      backgroundImage: './assets/app/adaptive_background.png',
      monochromeImage: './assets/app/adaptive_monochrome.png',
    },
    intentFilters: linkDomain ? [opensLinksOf(linkDomain)] : undefined,
  },
  plugins: plugins(env, { hasGoogleServices }),
  extra: {
    values,
    firebase: firebaseProject(env),
    localBackend: localBackend(env),
    hasGoogleServices,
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

const adaptations = [
  withSharedLibraries,
  withOtherApps,
  withLightLook,
  withPortrait,
  withTextSize,
  withSeparateConnections,
  withOpenedIntents,
  withBranchBuild,
  withBranchHeader,
  ...(hasGoogleServices ? [withFirebaseStart] : []),
];
const adapted = adaptations.reduce((adaptedSoFar, adapt) => adapt(adaptedSoFar), config);

export default withPushDefaults(adapted, {
  channelId: values.LUMARO_NOTIFICATION_CHANNEL_ID ?? '',
});
