import Constants from 'expo-constants';

/** The phone's own Firebase services need Google's files; calling them without throws. */
export const hasFirebase: boolean = Constants.expoConfig?.extra?.hasGoogleServices ?? false;
