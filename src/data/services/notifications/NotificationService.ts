import { parseNotification } from '@/data/models/NotificationParser';
import { BaseService } from '../shared/BaseService';
import { Collection } from '../shared/Collection';
import { LiveList } from '../shared/LiveList';

export class NotificationService extends BaseService {
  protected readonly name = 'NotificationService';

  private readonly notifications = new LiveList(
    this,
    'Notifications',
    parseNotification,
    ({ userId }: { userId: string }) => ({
      collection: `${Collection.users}/${userId}/${Collection.notifications}`,
    }),
  );

  readonly fetchNotifications = this.notifications.fetchPage;
  readonly resetFetchNotifications = this.notifications.reset;
  readonly observeNotifications = this.notifications.observe;
  readonly stopObserveNotifications = this.notifications.stop;
}
