import { loadAsync } from 'expo-font';

declare const require: (file: string) => number;

/** Texts drawn before this is done appear in the browser's own face. */
export function loadFonts(): Promise<void> {
  return loadAsync({
    'Manrope-ExtraLight': require('@/resources/fonts/Manrope-ExtraLight.ttf'),
    'Manrope-Light': require('@/resources/fonts/Manrope-Light.ttf'),
    'Manrope-Regular': require('@/resources/fonts/Manrope-Regular.ttf'),
    'Manrope-Medium': require('@/resources/fonts/Manrope-Medium.ttf'),
    'Manrope-SemiBold': require('@/resources/fonts/Manrope-SemiBold.ttf'),
    'Manrope-Bold': require('@/resources/fonts/Manrope-Bold.ttf'),
    'Manrope-ExtraBold': require('@/resources/fonts/Manrope-ExtraBold.ttf'),
  });
}
