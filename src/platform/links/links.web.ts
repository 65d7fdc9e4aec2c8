import { recordDeviceCall } from '../web/deviceCalls';
import { showNotice } from '../web/showNotice';
import words from '../texts.json';
import { isPageAddress, isSystemAddress } from './addresses';

export async function canOpenLink(url: string): Promise<boolean> {
  return isPageAddress(url) || isSystemAddress(url);
}

/** Pages open beside the app; the system takes the rest. */
export async function openLink(url: string): Promise<void> {
  if (!(await canOpenLink(url))) throw new Error('Nothing here opens such a link.');
  recordDeviceCall('link', url);
  const link = document.createElement('a');
  link.href = url;
  link.rel = 'noopener';
  if (isPageAddress(url)) link.target = '_blank';
  link.click();
}

export async function openAppSettings(): Promise<void> {
  recordDeviceCall('settings', null);
  await showNotice(words.settings);
}
