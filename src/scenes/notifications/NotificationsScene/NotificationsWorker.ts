import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { User } from '@/data/models/User';
import { sourceOf } from '@/scenes/shared/list/ListSource';

export class NotificationsWorker {
  private readonly notificationTask = TaskConfigurator.instance.notificationTask();

  readonly notifications = sourceOf(
    { userId: User.currentUser?.uuid ?? '' },
    {
      fetchPage: this.notificationTask.fetchNotifications,
      reset: this.notificationTask.resetFetchNotifications,
      observe: this.notificationTask.observeNotifications,
      stop: this.notificationTask.stopObserveNotifications,
    },
  );
}
