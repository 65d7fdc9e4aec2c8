import { isPageAddress } from './addresses';
import { openLink } from './links';

export async function isInAppBrowserAvailable(): Promise<boolean> {
  return true;
}

export async function openInAppBrowser(url: string): Promise<void> {
  if (!isPageAddress(url)) throw new Error('Only web pages open in the app.');
  await openLink(url);
}
