import * as WebBrowser from 'expo-web-browser';
import { operatingSystem } from '../operatingSystem';
import { isPageAddress } from './addresses';

export async function isInAppBrowserAvailable(): Promise<boolean> {
  if (operatingSystem === 'ios') return true;
  const { browserPackages } = await WebBrowser.getCustomTabsSupportingBrowsersAsync();
  return browserPackages.length > 0;
}

export async function openInAppBrowser(url: string): Promise<void> {
  if (!isPageAddress(url)) throw new Error('Only web pages open in the app.');
  await WebBrowser.openBrowserAsync(url, {
    dismissButtonStyle: 'close',
    readerMode: false,
    presentationStyle: WebBrowser.WebBrowserPresentationStyle.FULL_SCREEN,
    // Android hides its address bar while scrolling, iOS keeps its toolbar.
    enableBarCollapsing: operatingSystem === 'android',
    enableDefaultShareMenuItem: true,
  });
}
