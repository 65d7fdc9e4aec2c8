/*
 * Turns post requests into task calls, and leaves likes to the methods inherited from
 * `LikeWorker`. It catches nothing itself, so errors go on to whoever awaits the promise.
 */
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Feed } from '@/data/models/Feed';
import { LikeWorker } from './LikeWorker';
import type { PostModels } from './PostModels';

export class PostWorker extends LikeWorker {
  private readonly postTask = TaskConfigurator.instance.postTask();

  async fetchPost({ id, type }: PostModels.Fetch): Promise<Feed> {
    // The task answers with an object around the feed; callers get the feed alone.
    const { feed } = await this.postTask.fetchPost({ id, type });
    return feed;
  }

  addPostLike(id: string, type: string, request: PostModels.Like): Promise<void> {
    return this.addLike(id, type, request);
  }

  deletePostLike(id: string, request: PostModels.Like): Promise<void> {
    return this.deleteLike(id, request);
  }

  deletePost({ id, type }: PostModels.Delete): Promise<void> {
    return this.postTask.deletePost({ id, type });
  }
}
