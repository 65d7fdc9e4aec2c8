import * as IntentLauncher from 'expo-intent-launcher';
import * as MailComposer from 'expo-mail-composer';
import { operatingSystem } from '../operatingSystem';
import { openLink } from './links';
import type { Mail } from './mail.types';

export async function composeMail({ recipient, subject }: Mail): Promise<void> {
  if (await MailComposer.isAvailableAsync()) {
    await MailComposer.composeAsync({ recipients: [recipient], subject });
    return;
  }
  // An iPhone without an account in its own mail app may have another one.
  await openLink(`mailto:${recipient}?subject=${encodeURIComponent(subject)}`);
}

export async function openMailInbox(): Promise<void> {
  if (operatingSystem === 'android') {
    await IntentLauncher.startActivityAsync('android.intent.action.MAIN', {
      category: 'android.intent.category.APP_EMAIL',
    });
    return;
  }
  const apps = MailComposer.getClients();
  const preferred = apps.find(({ url }) => url === 'message://') ?? apps[0];
  if (preferred?.url) await openLink(preferred.url);
}
