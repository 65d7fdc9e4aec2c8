import { OperationError } from '@/core/OperationError';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { User } from '@/data/models/User';
import type { Stop } from '@/platform/stop.types';
import { sourceOf } from '@/scenes/shared/list/ListSource';

export class NotificationsWorker {
  private readonly notificationTask = TaskConfigurator.instance.notificationTask();
  private readonly userId = User.currentUser?.uuid ?? '';
  readonly notifications = sourceOf(this.notificationTask.notifications, { userId: this.userId });

  /** The phone's clock may be wrong: new is what comes after the newest that was there. */
  observeNews(onNews: () => void): Stop {
    let newestTime: number | undefined;
    return this.notificationTask.observeNewestNotification(this.userId, {
      success: ({ added }) => {
        const time = added[0]?.createdAt?.getTime() ?? 0;
        if (newestTime !== undefined && time > newestTime) onNews();
        newestTime = Math.max(time, newestTime ?? 0);
      },
      failure: (error) => {
        if (error === OperationError.noDataAvailable) newestTime ??= 0;
      },
    });
  }
}
