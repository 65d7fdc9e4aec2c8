import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Feed } from '@/data/models/Feed';
import type { FeedDetailsInteractor } from '@/scenes/shared/details/FeedDetailsInteractor';

export class CatchDetailsWorker implements FeedDetailsInteractor.Worker {
  private readonly catchTask = TaskConfigurator.instance.catchTask();

  constructor(private readonly id: string) {}

  async fetchFeed(): Promise<Feed> {
    const { feed } = await this.catchTask.fetchCatch({ id: this.id });
    return feed;
  }

  observeFeed(onChange: (feed: Feed) => void) {
    this.catchTask.observeCatchUpdates(this.id, { success: onChange, failure() {} });
  }

  stopObserveFeed() {
    this.catchTask.stopObserveCatchUpdates();
  }
}
