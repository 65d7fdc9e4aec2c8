import { Linking } from 'react-native';

/** Phone numbers are written with spaces, and iOS 16 takes an address with one for a file. */
function withoutSpaces(url: string): string {
  return url.replaceAll(' ', '%20');
}

export function canOpenLink(url: string): Promise<boolean> {
  return Linking.canOpenURL(withoutSpaces(url));
}

export async function openLink(url: string): Promise<void> {
  await Linking.openURL(withoutSpaces(url));
}

export function openAppSettings(): Promise<void> {
  return Linking.openSettings();
}
