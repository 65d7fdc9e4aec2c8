import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Feed } from '@/data/models/Feed';
import type { ListSource } from '@/scenes/shared/list/ListSource';

export class BestCatchesWorker {
  private readonly catchTask = TaskConfigurator.instance.catchTask();

  readonly weeklyCatches: ListSource<Feed> = {
    fetchPage: this.catchTask.fetchWeeklyCatches,
    reset: this.catchTask.resetFetchWeeklyCatches,
    observe: this.catchTask.observeWeeklyCatchesUpdates,
    stop: this.catchTask.stopObserveWeeklyCatchesUpdates,
  };

  readonly monthlyCatches: ListSource<Feed> = {
    fetchPage: this.catchTask.fetchMonthlyCatches,
    reset: this.catchTask.resetFetchMonthlyCatches,
    observe: this.catchTask.observeMonthlyCatchesUpdates,
    stop: this.catchTask.stopObserveMonthlyCatchesUpdates,
  };
}
