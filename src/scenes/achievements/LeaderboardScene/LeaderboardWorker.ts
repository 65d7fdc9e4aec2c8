import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { pagesOf } from '@/scenes/shared/list/ListSource';

export class LeaderboardWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();

  readonly activeUsers = pagesOf(
    this.userTask.fetchActiveUsers,
    this.userTask.resetFetchActiveUsers,
  );
}
