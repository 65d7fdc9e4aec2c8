import { parseNotification } from '@/data/models/NotificationParser';
import { BaseService } from '../shared/BaseService';
import { Collection } from '../shared/Collection';
import { LiveList } from '../shared/LiveList';

export class NotificationService extends BaseService {
  protected readonly name = 'NotificationService';

  readonly notifications = new LiveList(
    this,
    'Notifications',
    parseNotification,
    ({ userId }: { userId: string }) => ({
      collection: `${Collection.users}/${userId}/${Collection.notifications}`,
    }),
  );
}
