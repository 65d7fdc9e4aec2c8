import { parseNotification } from '@/data/models/NotificationParser';
import { CloudService } from '../shared/CloudService';
import { Collection } from '../shared/Collection';
import { LiveList } from '../shared/LiveList';

export class NotificationService extends CloudService {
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
