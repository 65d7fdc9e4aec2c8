import type { Notification } from '@/data/models/Notification';
import { parseNotification } from '@/data/models/NotificationParser';
import type { Stop } from '@/platform/stop.types';
import { BaseService } from '../shared/BaseService';
import { Collection } from '../shared/Collection';
import type { ListCallbacks } from '../shared/ListChanges';
import { LiveList } from '../shared/LiveList';
import { UpdatesListener } from '../shared/UpdatesListener';

export class NotificationService extends BaseService {
  protected readonly name = 'NotificationService';

  readonly notifications = new LiveList(
    this,
    'Notifications',
    parseNotification,
    ({ userId }: { userId: string }) => ({ collection: notificationsOf(userId) }),
  );
  private readonly newest = new UpdatesListener(
    this,
    'observeNewestNotification',
    parseNotification,
  );

  observeNewestNotification(userId: string, callbacks: ListCallbacks<Notification>): Stop {
    return this.newest.observe({ collection: notificationsOf(userId), limit: 1 }, callbacks);
  }
}

function notificationsOf(userId: string): string {
  return `${Collection.users}/${userId}/${Collection.notifications}`;
}
