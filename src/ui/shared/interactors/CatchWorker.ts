import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { Feed } from '@/data/models/Feed';
import type { CatchModels } from './CatchModels';
import { LikeWorker } from './LikeWorker';

export class CatchWorker extends LikeWorker {
  private readonly catchTask = TaskConfigurator.instance.catchTask();

  async fetchCatch({ id }: CatchModels.Fetch): Promise<Feed> {
    const { feed } = await this.catchTask.fetchCatch({ id });
    return feed;
  }

  addCatchLike(id: string, request: CatchModels.Like): Promise<void> {
    return this.addLike(id, Feed.Type.catch, request);
  }

  deleteCatchLike(id: string, request: CatchModels.Like): Promise<void> {
    return this.deleteLike(id, request);
  }

  deleteCatch({ id }: CatchModels.Delete): Promise<void> {
    return this.catchTask.deleteCatch({ id });
  }
}
