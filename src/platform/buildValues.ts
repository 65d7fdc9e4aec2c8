import Constants from 'expo-constants';

/** One of the values that this build was made with; empty when it was made without. */
export function readBuildValue(key: string): string {
  const values: Record<string, string> = Constants.expoConfig?.extra?.values ?? {};
  return values[key] ?? '';
}

/** An iPhone build made without a key for Google's map has Apple's only. */
export const hasGoogleMaps: boolean = Constants.expoConfig?.extra?.hasGoogleMaps ?? false;
