export interface NotificationChannel {
  id: string;
  name: string;
}

export interface LocalNotification {
  /** A notification with the same id takes the place of the one shown. */
  id: string | null;
  title: string | null;
  body: string | null;
  data: Record<string, string> | null;
  android: {
    channelId: string;
    /** Name of the picture among the Android project's drawables. */
    smallIcon: string;
    color: string;
    /** Address of the picture beside the text. */
    largeIcon?: string;
  };
  ios: {
    attachments: { url: string; typeHint: string }[];
  };
}
