type Environment = Record<string, string | undefined>;

/** What the app itself reads; every one is a text, empty when the build is made without it. */
const KEYS = [
  'LUMARO_ENVIRONMENT',
  'LUMARO_APP_VERSION_NUMBER',
  'LUMARO_APP_BUILD_NUMBER',
  'LUMARO_TERMS_AND_CONDITIONS_URL',
  'LUMARO_PRIVACY_POLICY_URL',
  'LUMARO_CONTACT_EMAIL',
  'LUMARO_APPLE_SIGN_IN_SERVICE_ID',
  'LUMARO_APPLE_SIGN_IN_REDIRECT_URI',
  'LUMARO_GOOGLE_SIGN_IN_WEB_CLIENT_ID',
  'LUMARO_FIREBASE_STORAGE_BASE_URL',
  'LUMARO_FIREBASE_STORAGE_BUCKET_NAME',
  'LUMARO_FIREBASE_FUNCTIONS_REGION',
  'LUMARO_NOTIFICATION_CHANNEL_ID',
  'LUMARO_NOTIFICATION_CHANNEL_NAME',
];

/** Without these, calls of the backend's functions and notifications on Android would fail. */
const DEFAULTS: Environment = {
  LUMARO_FIREBASE_FUNCTIONS_REGION: 'us-central1',
  LUMARO_NOTIFICATION_CHANNEL_ID: 'lumaro',
  LUMARO_NOTIFICATION_CHANNEL_NAME: 'Noutăți',
};

const ENVIRONMENTS = ['production', 'development', 'memory'];

/** A copied example file names every value and gives none. */
export function withoutEmptyValues(environment: Environment): Environment {
  return Object.fromEntries(Object.entries(environment).filter(([, value]) => value !== ''));
}

export function buildValues(environment: Environment): Record<string, string> {
  const chosen = environment.LUMARO_ENVIRONMENT;
  if (chosen && !ENVIRONMENTS.includes(chosen)) {
    throw new Error(
      `LUMARO_ENVIRONMENT is "${chosen}". It must be one of ${ENVIRONMENTS.join(', ')}, or empty.`,
    );
  }
  const others = { ...DEFAULTS, ...localValues(environment) };
  return Object.fromEntries(KEYS.map((key) => [key, environment[key] || others[key] || '']));
}

/** Absent in a build for a project in the cloud. */
export function localBackend(environment: Environment): string | undefined {
  return environment.FIREBASE_PROJECT_ID ? undefined : environment.LOCAL_BACKEND_URL;
}

/** What follows from the local backend's address. */
function localValues(environment: Environment): Environment {
  const address = localBackend(environment);
  if (!address) return {};
  return {
    LUMARO_ENVIRONMENT: 'development',
    LUMARO_FIREBASE_STORAGE_BASE_URL: new URL('/files', address).href,
    LUMARO_FIREBASE_STORAGE_BUCKET_NAME: 'lumaro-local.appspot.com',
  };
}

/** Without a Firebase project the app works with the local backend. */
export function firebaseProject(environment: Environment) {
  if (!environment.FIREBASE_PROJECT_ID) return undefined;
  return {
    projectId: environment.FIREBASE_PROJECT_ID,
    apiKey: environment.FIREBASE_API_KEY,
    appId: environment.FIREBASE_APP_ID,
    authDomain: environment.FIREBASE_AUTH_DOMAIN,
    storageBucket: environment.FIREBASE_STORAGE_BUCKET,
    messagingSenderId: environment.FIREBASE_MESSAGING_SENDER_ID,
  };
}

const IN_CODE = /^(LUMARO|FIREBASE|GOOGLE_MAPS|LOCAL_BACKEND)_/;

/** All values that become part of the code, as one text: with others it has to be made anew. */
export function valuesInCode(environment: Environment): string {
  return JSON.stringify(
    Object.entries(environment)
      .filter(([name]) => IN_CODE.test(name))
      .sort(),
  );
}
