import { Configuration } from '@/core/Configuration';
import type { LocalNotification } from '@/platform/localNotifications.types';
import type { PushMessage } from '@/platform/pushMessages.types';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';

/** How a push message looks when the app itself shows it. */
export function toLocalNotification({ title, body, data }: PushMessage): LocalNotification {
  const picture = pictureOf(data);
  return {
    id: data?.notificationId ?? null,
    title,
    body,
    data,
    android: {
      channelId: Configuration.instance.notificationChannelId,
      smallIcon: ApplicationStyle.imageNames.notificationSmallImage,
      color: ApplicationStyle.colors.primaryDarker,
      ...(picture && { largeIcon: picture.url }),
    },
    ios: { attachments: picture ? [picture] : [] },
  };
}

function pictureOf(data: PushMessage['data']) {
  const { imageUrl: url, imageType = '' } = data ?? {};
  const typeHint = typeHintOf(imageType);
  return url !== undefined && typeHint !== undefined ? { url, typeHint } : undefined;
}

function typeHintOf(imageType: string): string | undefined {
  if (/jpe?g/.test(imageType)) return 'public.jpeg';
  return imageType.includes('png') ? 'public.png' : undefined;
}
