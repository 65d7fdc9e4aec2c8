import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Feed } from '@/data/models/Feed';
import type { FeedDetailsInteractor } from '@/scenes/shared/details/FeedDetailsInteractor';

export class CatchDetailsWorker implements FeedDetailsInteractor.Worker {
  private readonly catchTask = TaskConfigurator.instance.catchTask();

  constructor(private readonly id: string) {}

  fetchFeed(): Promise<Feed> {
    return this.catchTask.fetchCatch(this.id);
  }

  observeFeed(onChange: (feed: Feed) => void) {
    return this.catchTask.observeCatchUpdates(this.id, { success: onChange, failure() {} });
  }
}
