import type { ExpoConfig } from 'expo/config';

type Plugins = NonNullable<ExpoConfig['plugins']>;
type Environment = Record<string, string | undefined>;

const PHOTOS = 'Lumaro adaugă pozele alese de tine la capturi, postări și locuri de pescuit.';
const CAMERA = 'Lumaro face poze pentru capturile, postările și locurile tale de pescuit.';
const LOCATION = 'Lumaro îți arată bălțile și locurile de pescuit din apropierea ta.';

const FACES = ['ExtraLight', 'Light', 'Regular', 'Medium', 'SemiBold', 'Bold', 'ExtraBold'];
const NOTIFICATION_ICON = './assets/app/notification.png';

/** What the native projects need. A service without its values is left out of them. */
export function plugins(environment: Environment): Plugins {
  return [
    // Opened links wait until the app listens.
    ['expo-asset', { assets: ['./assets/app/branch.json'] }],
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
    ['expo-location', { locationWhenInUsePermission: LOCATION }],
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
        granularPermissions: ['photo'],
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
        androidGoogleMapsApiKey: environment.GOOGLE_MAPS_ANDROID_KEY,
        iosGoogleMapsApiKey: environment.GOOGLE_MAPS_IOS_KEY,
      },
    ],
    ...firebase(environment),
    ...facebook(environment),
    ...shareLinks(environment),
  ];
}

function firebase({ GOOGLE_SERVICES_JSON, GOOGLE_SERVICES_PLIST }: Environment): Plugins {
  if (!GOOGLE_SERVICES_JSON || !GOOGLE_SERVICES_PLIST) return [];
  return [
    '@react-native-firebase/app',
    '@react-native-firebase/analytics',
    '@react-native-firebase/crashlytics',
    ['@react-native-firebase/messaging', { android: { notificationIcon: NOTIFICATION_ICON } }],
    '@react-native-google-signin/google-signin',
    // Firebase's packages for iPhones link dynamically.
    ['expo-build-properties', { ios: { useFrameworks: 'dynamic' } }],
  ];
}

function facebook({ FACEBOOK_APP_ID, FACEBOOK_CLIENT_TOKEN }: Environment): Plugins {
  if (!FACEBOOK_APP_ID || !FACEBOOK_CLIENT_TOKEN) return [];
  const options = {
    appID: FACEBOOK_APP_ID,
    clientToken: FACEBOOK_CLIENT_TOKEN,
    displayName: 'Lumaro',
    scheme: `fb${FACEBOOK_APP_ID}`,
    isAutoInitEnabled: true,
    autoLogAppEventsEnabled: false,
    advertiserIDCollectionEnabled: false,
    iosUserTrackingPermission: false,
  };
  return [['react-native-fbsdk-next', options]];
}

function shareLinks({ BRANCH_KEY, BRANCH_DOMAIN }: Environment): Plugins {
  if (!BRANCH_KEY || !BRANCH_DOMAIN) return [];
  const options = { apiKey: BRANCH_KEY, iosUniversalLinkDomains: [BRANCH_DOMAIN] };
  return [['@config-plugins/react-native-branch', options]];
}
