import Constants from 'expo-constants';

/** One of the values that this build was made with; empty when it was made without. */
export function readBuildValue(key: string): string {
  const values: Record<string, string> = Constants.expoConfig?.extra?.values ?? {};
  return values[key] ?? '';
}
