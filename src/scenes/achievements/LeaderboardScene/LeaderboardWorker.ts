import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { pagesIn } from '@/scenes/shared/list/ListSource';

export class LeaderboardWorker {
  readonly activeUsers = pagesIn(TaskConfigurator.instance.userTask().activeUsers, {});
}
