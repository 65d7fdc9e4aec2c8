import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { User } from '@/data/models/User';
import { sourceOf } from '@/scenes/shared/list/ListSource';

export class NotificationsWorker {
  readonly notifications = sourceOf(TaskConfigurator.instance.notificationTask().notifications, {
    userId: User.currentUser?.uuid ?? '',
  });
}
