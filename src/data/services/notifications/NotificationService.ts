import { Collection } from '@/core/schema/Collection';
import type { Notification } from '@/data/models/Notification';
import { NotificationParser } from '@/data/models/NotificationParser';
import { CloudService } from '../shared/CloudService';
import type { ListCallbacks } from '../shared/ListChanges';
import { LivePages } from '../shared/LivePages';
import { UpdatesListener } from '../shared/UpdatesListener';
import type { NotificationTaskModels } from './NotificationTaskModels';

const { parseNotification } = new NotificationParser();

export class NotificationService extends CloudService {
  protected readonly name = 'NotificationService';

  private readonly notifications = new LivePages(this, 'fetchNotifications', parseNotification);
  private readonly newNotifications = new UpdatesListener(
    this,
    'observeNotifications',
    parseNotification,
  );

  fetchNotifications(
    { userId, date, limit }: NotificationTaskModels.FetchNotifications.Request,
    callbacks: ListCallbacks<Notification>,
  ): void {
    this.notifications.fetchPage({ collection: notificationsOf(userId), date, limit }, callbacks);
  }

  resetFetchNotifications(): void {
    this.notifications.reset();
  }

  observeNotifications(
    { userId, date }: NotificationTaskModels.ObserveNotifications.Request,
    callbacks: ListCallbacks<Notification>,
  ): void {
    this.newNotifications.observe({ collection: notificationsOf(userId), date }, callbacks);
  }

  stopObserveNotifications(): void {
    this.newNotifications.stop();
  }
}

function notificationsOf(userId: string): string {
  return `${Collection.users}/${userId}/${Collection.notifications}`;
}
