import type { ExpoConfig } from 'expo/config';
import { localBackend } from './buildValues';

type Plugins = NonNullable<ExpoConfig['plugins']>;
type Environment = Record<string, string | undefined>;

const PHOTOS = 'Lumaro adaugă pozele alese de tine la capturi, postări și locuri de pescuit.';
const CAMERA = 'Lumaro face poze pentru capturile, postările și locurile tale de pescuit.';
const LOCATION = 'Lumaro îți arată bălțile și locurile de pescuit din apropierea ta.';
/** Never shown: Apple wants a reason because the package could ask. */
const MOTION = 'Lumaro nu folosește datele despre mișcarea ta.';

const FACES = ['ExtraLight', 'Light', 'Regular', 'Medium', 'SemiBold', 'Bold', 'ExtraBold'];
const NOTIFICATION_ICON = './assets/app/notification.png';

/** What the native projects need. A service without its values is left out, or idles. */
export function plugins(
  environment: Environment,
  { hasGoogleServices }: { hasGoogleServices: boolean },
): Plugins {
  return [
    // Opened links wait until the app listens.
    ['expo-asset', { assets: ['./assets/branch.json'] }],
    ['expo-font', { fonts: FACES.map((face) => `./src/resources/fonts/Manrope-${face}.ttf`) }],
    'expo-localization',
    'expo-mail-composer',
    [
      'expo-splash-screen',
      // The splash scene goes on with the same logo at the same size.
      { image: './assets/app/splash.png', imageWidth: 171, backgroundColor: '#ffffff' },
    ],
    'expo-sqlite',
    'expo-web-browser',
    '@react-native-community/datetimepicker',
    [
      'expo-location',
      {
        locationWhenInUsePermission: LOCATION,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: MOTION,
      },
    ],
    [
      'expo-image-picker',
      { photosPermission: PHOTOS, cameraPermission: CAMERA, microphonePermission: false },
    ],
    [
      'expo-media-library',
      {
        photosPermission: PHOTOS,
        savePhotosPermission: PHOTOS,
        isAccessMediaLocationEnabled: true,
        // The chooser hands over only what was chosen.
        granularPermissions: [],
      },
    ],
    [
      'react-native-notify-kit',
      {
        android: {
          icons: [
            // For the app's own notifications, and for those that Firebase shows by itself.
            { name: 'logo_notification_small_white_image', path: NOTIFICATION_ICON, type: 'small' },
            { name: 'notification_icon', path: NOTIFICATION_ICON, type: 'small' },
          ],
        },
      },
    ],
    [
      'react-native-maps',
      {
        // Without any key a map ends the app; with a wrong one it stays empty.
        androidGoogleMapsApiKey: environment.GOOGLE_MAPS_ANDROID_KEY ?? 'none',
      },
    ],
    // Firebase's packages for iPhones link dynamically and bring Google's libraries as Swift
    // packages; Google's sign-in has to take them from there, or they are in the app twice.
    [
      'expo-build-properties',
      {
        ios: { useFrameworks: 'dynamic' },
        android: {
          // The local backend speaks plain HTTP, which Android takes from debug builds alone.
          usesCleartextTraffic: Boolean(localBackend(environment)),
          // Not before a release build has been tried on a phone: what the packages look up by
          // name at run time may be left out.
          enableMinifyInReleaseBuilds: false,
        },
      },
    ],
    ['@react-native-google-signin/google-signin', { iosDependencyManager: 'spm' }],
    ...(hasGoogleServices ? FIREBASE : []),
    facebook(environment),
    ...shareLinks(environment),
  ];
}

const FIREBASE: Plugins = [
  '@react-native-firebase/app',
  '@react-native-firebase/analytics',
  '@react-native-firebase/crashlytics',
  ['@react-native-firebase/messaging', { android: { notificationIcon: NOTIFICATION_ICON } }],
];

/** Its library is in every build and ends an app that has no id for it. */
function facebook({ FACEBOOK_APP_ID, FACEBOOK_CLIENT_TOKEN }: Environment): Plugins[number] {
  const isKnown = Boolean(FACEBOOK_APP_ID && FACEBOOK_CLIENT_TOKEN);
  const appID = isKnown ? FACEBOOK_APP_ID : '0';
  const options = {
    appID,
    clientToken: isKnown ? FACEBOOK_CLIENT_TOKEN : 'none',
    displayName: 'Lumaro',
    scheme: `fb${appID}`,
    isAutoInitEnabled: true,
    autoLogAppEventsEnabled: false,
    advertiserIDCollectionEnabled: false,
    iosUserTrackingPermission: false,
  };
  return ['react-native-fbsdk-next', options];
}

function shareLinks({ BRANCH_KEY, BRANCH_DOMAIN }: Environment): Plugins {
  if (!BRANCH_KEY) return [];
  const options = { apiKey: BRANCH_KEY, iosUniversalLinkDomains: BRANCH_DOMAIN && [BRANCH_DOMAIN] };
  return [['@config-plugins/react-native-branch', options]];
}
