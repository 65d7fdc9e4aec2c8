import { recordDeviceCall } from '../web/deviceCalls';
import { showMailDialog } from '../web/showMailDialog';
import { showNotice } from '../web/showNotice';
import words from '../texts.json';
import { openLink } from './links';
import type { Mail } from './mail.types';

export async function composeMail(mail: Mail): Promise<void> {
  recordDeviceCall('mail', mail);
  if (!(await showMailDialog(mail))) return;
  await openLink(`mailto:${mail.recipient}?subject=${encodeURIComponent(mail.subject)}`);
}

export async function openMailInbox(): Promise<void> {
  recordDeviceCall('mail inbox', null);
  await showNotice(words.inbox);
}
