import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { observeAppInView } from '../appInView';
import { Observers } from '../observers';
import type { Stop } from '../stop.types';
import { colors, texts } from './look';
import { notificationPermission, NotificationPermission } from './notificationPermission';
import words from '../texts.json';

interface ShownNotification {
  title: string | null;
  body: string | null;
  /** Address of the picture beside the text. */
  picture: string | null;
  onPress: () => void;
}

/** In milliseconds. */
const TIME_TO_READ = 5000;

const news = new Observers<ShownNotification | null>();

export const notificationTray = {
  show(notification: ShownNotification): void {
    if (notificationPermission() !== NotificationPermission.denied) news.notify(notification);
  },
  clear(): void {
    news.notify(null);
  },
};

/** The newest notification, as a phone's system shows it at the top of the screen. */
export function NotificationTray() {
  const [newest, setNewest] = useState<ShownNotification | null>(null);
  useEffect(() => news.observe(setNewest), []);
  useEffect(() => {
    if (newest) return clearOnceRead();
  }, [newest]);
  return newest && <Banner notification={newest} />;
}

/** The time counts only while somebody can see it. */
function clearOnceRead(): Stop {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const count = (isInView: boolean) => {
    clearTimeout(timer);
    if (isInView) timer = setTimeout(notificationTray.clear, TIME_TO_READ);
  };
  count(document.visibilityState === 'visible');
  const stop = observeAppInView(count);
  return () => {
    stop();
    clearTimeout(timer);
  };
}

function Banner({ notification }: { notification: ShownNotification }) {
  const { title, body, picture, onPress } = notification;
  const press = () => {
    notificationTray.clear();
    onPress();
  };
  return (
    <section style={{ position: 'absolute', top: 12, left: 8, right: 8 }}>
      <View style={styles.banner}>
        <Pressable accessibilityRole="button" style={styles.message} onPress={press}>
          <View style={styles.words}>
            {title && <Text style={[texts.body, styles.title]}>{title}</Text>}
            {body && <Text style={texts.quiet}>{body}</Text>}
          </View>
          {picture && <Image source={{ uri: picture }} style={styles.picture} />}
        </Pressable>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={words.closeNotification}
          style={styles.close}
          onPress={notificationTray.clear}
        >
          <Text style={texts.title}>×</Text>
        </Pressable>
      </View>
    </section>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    borderRadius: 18,
    backgroundColor: colors.background,
    boxShadow: '0 8px 24px rgb(6 28 51 / 25%)',
  },
  message: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  close: { width: 44, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: 2 },
  title: { fontFamily: 'Manrope-Bold, sans-serif' },
  picture: { width: 44, height: 44, borderRadius: 8 },
});
