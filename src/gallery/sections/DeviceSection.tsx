import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { fetchDevicePosition } from '@/platform/devicePosition';
import { openInAppBrowser } from '@/platform/links/browser';
import { openDirections } from '@/platform/links/directions';
import { openAppSettings, openLink } from '@/platform/links/links';
import { composeMail, openMailInbox } from '@/platform/links/mail';
import { observeOpenedLinks, shareLink } from '@/platform/links/shareLinks';
import { displayNotification, observePresses } from '@/platform/localNotifications';
import { pickPhotos, takePhoto } from '@/platform/photos/photoPicker';
import { getToken, observeMessages, requestPermission } from '@/platform/pushMessages';
import type { PushMessage } from '@/platform/pushMessages.types';
import { signInWithApple, signInWithFacebook, signInWithGoogle } from '@/platform/socialSignIn';
import { pickDate, pickTime } from '@/platform/views/dateTimePicker';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import { TextView } from '@/ui/kit/text/TextView';
import { Samples } from '../Samples';

const MOMENT = new Date(2025, 4, 12, 14, 3);
const PHOTOS = { quality: 0.7, title: 'Alege poze' };
const LINK = {
  id: 'sample',
  title: 'Crap de 12 kg',
  message: 'Prins pe Snagov',
  imageUrl: null,
  feature: 'catch',
  data: { referrer_id: 'ana', entity_id: 'c1', share_type: 'catch' },
};

/** What the app asks of a device, with the answers. */
const requests: Record<string, () => Promise<unknown>> = {
  Facebook: signInWithFacebook,
  Google: signInWithGoogle,
  Apple: () => signInWithApple({ serviceId: '', redirectUri: '' }),
  'Notification permission': requestPermission,
  'Push token': getToken,
  Share: () => shareLink(LINK),
  'Photo library': () => pickPhotos({ ...PHOTOS, limit: 3 }),
  Camera: () => takePhoto({ ...PHOTOS, facing: 'back' }),
  Date: () => pickDate({ value: MOMENT }),
  Time: () => pickTime({ value: MOMENT }),
  Position: () => fetchDevicePosition({ timeout: 30_000 }),
  Mail: () =>
    composeMail({ recipient: 'ajutor@example.com', subject: 'Două întrebări', cancelLabel: 'Nu' }),
  Inbox: openMailInbox,
  Dialler: () => openLink('tel:+40 21 000 0000'),
  Directions: () => openDirections('44.7,26.17'),
  'Web page': () => openInAppBrowser('https://example.com/'),
  Settings: openAppSettings,
};

export function DeviceSection() {
  const [answer, setAnswer] = useState<unknown>(null);
  useEffect(() => {
    const stops = [
      observeOpenedLinks((data) => setAnswer({ openedLink: data })),
      observeMessages((message) => void displayNotification(notificationOf(message))),
      observePresses((data) => setAnswer({ pressed: data })),
    ];
    return () => stops.forEach((stop) => stop());
  }, []);
  const ask = (name: string) =>
    void requests[name]?.().then(setAnswer, (error) =>
      setAnswer({ refused: error.code ?? error.message }),
    );
  return (
    <Samples>
      <View style={styles.answer}>
        <TextView testID="answer">{JSON.stringify(answer) ?? 'done'}</TextView>
        {photoIn(answer) && <Image source={{ uri: photoIn(answer) }} style={styles.photo} />}
      </View>
      <View>
        {Object.keys(requests).map((name) => (
          <TextDisclosureCell
            key={name}
            model={new TextDisclosureCell.Model(name, name)}
            onPress={ask}
          />
        ))}
      </View>
    </Samples>
  );
}

function notificationOf({ title, body, data }: PushMessage) {
  return {
    id: data?.notificationId ?? null,
    title,
    body,
    data,
    android: { channelId: '', smallIcon: '', color: '' },
    ios: { attachments: [] },
  };
}

function photoIn(answer: unknown): string | undefined {
  return Array.isArray(answer) ? answer[0]?.uri : undefined;
}

const styles = StyleSheet.create({
  answer: { marginHorizontal: 16, minHeight: 80 },
  photo: { width: 80, height: 80 },
});
