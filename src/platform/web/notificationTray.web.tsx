import { createRoot, type Root } from 'react-dom/client';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { screenHeight, screenWidth } from '../views/screen';
import { colors, texts } from './look';
import { notificationPermission, NotificationPermission } from './notificationPermission';
import words from '../texts.json';

interface ShownNotification {
  id: string;
  title: string | null;
  body: string | null;
  /** Address of the picture beside the text. */
  picture: string | null;
  onPress: () => void;
}

/** The notifications that a phone's system would show: at the top of the screen, until tapped or closed. */
class NotificationTray {
  private shown: ShownNotification[] = [];
  private root: Root | null = null;

  show(notification: ShownNotification): void {
    if (notificationPermission() === NotificationPermission.denied) return;
    this.update([notification, ...this.shown.filter(({ id }) => id !== notification.id)]);
  }

  clear(): void {
    this.update([]);
  }

  private putAside(notification: ShownNotification): void {
    this.update(this.shown.filter((other) => other !== notification));
  }

  private update(notifications: ShownNotification[]): void {
    this.shown = notifications;
    this.root ??= createRoot(trayElement());
    this.root.render(
      notifications.map((notification) => (
        <Banner
          key={notification.id}
          notification={notification}
          onPress={() => {
            this.putAside(notification);
            notification.onPress();
          }}
          onClose={() => this.putAside(notification)}
        />
      )),
    );
  }
}

export const notificationTray = new NotificationTray();

function trayElement(): HTMLElement {
  const element = document.createElement('section');
  Object.assign(element.style, {
    position: 'fixed',
    top: `${(innerHeight - screenHeight()) / 2 + 12}px`,
    left: `${(innerWidth - screenWidth()) / 2 + 8}px`,
    width: `${screenWidth() - 16}px`,
  });
  document.body.append(element);
  return element;
}

interface BannerProps {
  notification: ShownNotification;
  onPress: () => void;
  onClose: () => void;
}

function Banner({ notification: { title, body, picture }, onPress, onClose }: BannerProps) {
  return (
    <View style={styles.banner}>
      <Pressable accessibilityRole="button" style={styles.message} onPress={onPress}>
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
        onPress={onClose}
      >
        <Text style={texts.title}>×</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    marginBottom: 8,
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
