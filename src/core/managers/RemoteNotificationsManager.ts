import { Configuration } from '@/core/Configuration';
import { isDocumentId } from '@/core/helpers/textChecks';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { parseKind } from '@/data/models/ModelParser';
import { Notification } from '@/data/models/Notification';
import * as localNotifications from '@/platform/localNotifications';
import * as pushMessages from '@/platform/pushMessages';
import type { PushMessage } from '@/platform/pushMessages.types';
import type { Stop } from '@/platform/stop.types';
import { toLocalNotification } from './toLocalNotification';
import { UserDefaultsManager } from './UserDefaultsManager';

const parseType = parseKind(Notification.Type);

/** Stands for a token where no message can arrive. */
const MEMORY_TOKEN = 'token';

/** Phones tell of a tap again: to a later manager, and when Android brings the app back to life. */
const followed = new Set<string>();
const REMEMBERED = 20;

/**
 * Push messages: the permission, the device's token, messages that arrive while the app is open,
 * and taps on notifications. Without a backend only the permission is asked for.
 */
export class RemoteNotificationsManager {
  private readonly environment = TaskConfigurator.instance.environment;
  private stopMessages?: Stop;
  private readonly stops: Stop[] = [];
  private readonly userDefaults = new UserDefaultsManager();

  constructor(
    /** What a tapped notification is about. */
    private readonly onPressNotification?: (type: Notification.Type, id: string) => void,
  ) {}

  // Permission

  async getNotificationSettings(): Promise<'authorized' | 'denied' | 'notDetermined'> {
    const status = await pushMessages.permissionStatus().catch(() => AuthorizationStatus.DENIED);
    if (isAuthorized(status)) return 'authorized';
    return status === AuthorizationStatus.DENIED ? 'denied' : 'notDetermined';
  }

  /** Whether the user allows messages now. */
  async requestAuthorization(): Promise<boolean> {
    return pushMessages.requestPermission().then(isAuthorized, () => false);
  }

  // Token

  async fetchToken(): Promise<string | undefined> {
    if (this.isInvalidEnvironment()) return MEMORY_TOKEN;
    return pushMessages.getToken().catch(() => undefined);
  }

  async deleteToken(): Promise<void> {
    if (this.isInvalidEnvironment()) return;
    await pushMessages.deleteToken().catch(() => {});
  }

  refreshToken(onToken: (token: string) => void) {
    if (this.isInvalidEnvironment()) onToken('');
    else this.stops.push(pushMessages.observeToken(onToken));
  }

  // What the system shows of the app

  async clearNotifications(): Promise<void> {
    if (this.isInvalidEnvironment()) return;
    await localNotifications.clearNotifications().catch(() => {});
  }

  async clearBadgeNumber(): Promise<void> {
    if (this.isInvalidEnvironment()) return;
    await localNotifications.clearBadge().catch(() => {});
  }

  async createChannel(): Promise<string> {
    const { notificationChannelId: id, notificationChannelName: name } = Configuration.instance;
    return this.isInvalidEnvironment() ? id : localNotifications.createChannel({ id, name });
  }

  // Messages and taps

  registerReceiveMessage() {
    if (this.isInvalidEnvironment() || this.stopMessages) return;
    this.stopMessages = pushMessages.observeMessages((message) =>
      this.handleReceivedMessage(message),
    );
  }

  unregisterReceiveMessage() {
    this.stopMessages?.();
    this.stopMessages = undefined;
  }

  registerForegroundEvent() {
    if (this.isInvalidEnvironment()) return;
    this.stops.push(
      localNotifications.observePresses((data) => this.handleOnPressNotification(data)),
    );
  }

  /** Where a message is handled in the background, the system wants to know by whom. */
  registerBackgroundEvent() {
    pushMessages.setBackgroundMessageHandler();
    localNotifications.setBackgroundPressHandler();
  }

  async getInitialNotification(): Promise<void> {
    if (this.isInvalidEnvironment()) return;
    for (const id of await this.userDefaults.fetchFollowedNotifications()) followed.add(id);
    const message = await pushMessages.initialMessage().catch(() => null);
    this.handleOnPressNotification(message?.data ?? null);
    this.handleOnPressNotification(await localNotifications.initialPress().catch(() => null));
  }

  registerNotificationAppOpened() {
    if (this.isInvalidEnvironment()) return;
    this.stops.push(
      pushMessages.observeOpenedMessages(({ data }) => this.handleOnPressNotification(data)),
    );
  }

  /** Ends every subscription of this manager. */
  unregister() {
    this.unregisterReceiveMessage();
    for (const stop of this.stops.splice(0)) stop();
  }

  isInvalidEnvironment(): boolean {
    return this.environment === TaskEnvironment.memory;
  }

  private handleReceivedMessage(message: PushMessage) {
    const id = message.data?.notificationId;
    // A message with data needs an id, and one that was tapped already is not shown again.
    if (message.data && (id === undefined || followed.has(id))) return;
    localNotifications.displayNotification(toLocalNotification(message)).catch(() => {});
  }

  private handleOnPressNotification(data: PushMessage['data']) {
    const { id, notificationId } = data ?? {};
    // An older app doesn't know the newest kinds.
    const type = parseType(data?.type);
    if (type === undefined || !isDocumentId(id) || notificationId === undefined) return;
    if (followed.has(notificationId)) return;
    followed.add(notificationId);
    void this.userDefaults.saveFollowedNotifications([...followed].slice(-REMEMBERED));
    this.onPressNotification?.(type, id);
  }
}

/** As Firebase Cloud Messaging reports them. */
enum AuthorizationStatus {
  NOT_DETERMINED = -1,
  DENIED = 0,
  AUTHORIZED = 1,
  PROVISIONAL = 2,
  EPHEMERAL = 3,
}

function isAuthorized(status: number): boolean {
  return status === AuthorizationStatus.AUTHORIZED || status === AuthorizationStatus.PROVISIONAL;
}
