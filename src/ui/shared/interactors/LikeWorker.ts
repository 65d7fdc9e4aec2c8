/*
 * Builds a like on the client and sends it through the like task, or has one deleted by feed id
 * and user. Subclasses reach both through protected methods. A like that exists already ends as a
 * success, while other errors of adding go on to the caller.
 */
import { generateUuid } from '@/core/helpers/identifiers';
import { OperationError } from '@/core/OperationError';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { Feed } from '@/data/models/Feed';
import { Like } from '@/data/models/Like';
import type { User } from '@/data/models/User';
import type { LikeRequest } from './LikeRequest';

/** Catches and posts are liked alike. */
export abstract class LikeWorker {
  private readonly likeTask = TaskConfigurator.instance.likeTask();

  protected async addLike(id: string, type: string, request: LikeRequest): Promise<void> {
    try {
      await this.likeTask.addLike({ like: newLike(id, type, request.user) });
    } catch (error) {
      // The user wanted it liked, and it is.
      if (error !== OperationError.likeAlreadyExists) throw error;
      // Not throwing lets the promise resolve, so the caller goes on as after a new like; this
      // flag on its request marks the case.
      request.isCounted = true;
    }
  }

  protected deleteLike(id: string, { user }: LikeRequest): Promise<void> {
    return this.likeTask.deleteLike({ feedId: id, user });
  }
}

function newLike(id: string, type: string, user: User): Like {
  const now = new Date();
  // Only the id and the type are set here, so this feed says which one is liked and no more.
  const feed = Object.assign(new Feed(), { uuid: id, type });
  return Object.assign(new Like(), {
    uuid: generateUuid(),
    createdAt: now,
    updatedAt: now,
    user,
    feed,
  });
}
