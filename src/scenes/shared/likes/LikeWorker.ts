import { fill } from '@/core/helpers/fill';
import { generateUuid } from '@/core/helpers/identifiers';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { Feed } from '@/data/models/Feed';
import { Like } from '@/data/models/Like';
import type { User } from '@/data/models/User';

/** Asks the backend about likes. */
export class LikeWorker {
  private readonly likeTask = TaskConfigurator.instance.likeTask();
  private readonly feedTask = TaskConfigurator.instance.feedTask();

  /** Which of the items the user likes. */
  findLiked(userId: string, feedsIds: string[]): Promise<Set<string>> {
    return this.feedTask.fetchLikedFeeds({ userId, feedsIds });
  }

  addLike(user: User, { uuid, type }: Feed): Promise<void> {
    const now = new Date();
    const feed = fill(new Feed(), { uuid, type });
    const dates = { createdAt: now, updatedAt: now };
    const like = fill(new Like(), { uuid: generateUuid(), ...dates, user, feed });
    return this.likeTask.addLike(like);
  }

  deleteLike(user: User, feedId: string): Promise<void> {
    return this.likeTask.deleteLike({ feedId, user });
  }
}
