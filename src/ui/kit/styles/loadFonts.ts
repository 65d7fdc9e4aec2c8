import { loadAsync } from 'expo-font';
import { fonts } from './fonts';

declare const require: (file: string) => number;

/** Texts drawn before this is done appear in the system's own face. */
export function loadFonts(): Promise<void> {
  return loadAsync({
    [fonts.extraLight]: require('@/resources/fonts/Manrope-ExtraLight.ttf'),
    [fonts.light]: require('@/resources/fonts/Manrope-Light.ttf'),
    [fonts.regular]: require('@/resources/fonts/Manrope-Regular.ttf'),
    [fonts.medium]: require('@/resources/fonts/Manrope-Medium.ttf'),
    [fonts.semiBold]: require('@/resources/fonts/Manrope-SemiBold.ttf'),
    [fonts.bold]: require('@/resources/fonts/Manrope-Bold.ttf'),
    [fonts.extraBold]: require('@/resources/fonts/Manrope-ExtraBold.ttf'),
  });
}
