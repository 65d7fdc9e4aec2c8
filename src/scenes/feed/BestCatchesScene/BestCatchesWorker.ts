import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Feed } from '@/data/models/Feed';
import type { ListSource } from '@/scenes/shared/list/ListSource';

export class BestCatchesWorker {
  private readonly catchTask = TaskConfigurator.instance.catchTask();

  readonly weeklyCatches: ListSource<Feed> = this.catchTask.weeklyCatches;
  readonly monthlyCatches: ListSource<Feed> = this.catchTask.monthlyCatches;
}
