import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Feed } from '@/data/models/Feed';

export class CatchDetailsWorker {
  private readonly catchTask = TaskConfigurator.instance.catchTask();

  async fetchCatch(id: string): Promise<Feed> {
    const { feed } = await this.catchTask.fetchCatch({ id });
    return feed;
  }

  /** A catch that is gone, or can't be followed for now, stays as it was last seen. */
  observeCatch(id: string, onChange: (feed: Feed) => void) {
    this.catchTask.observeCatchUpdates(id, { success: onChange, failure() {} });
  }

  stopObserveCatch() {
    this.catchTask.stopObserveCatchUpdates();
  }
}
