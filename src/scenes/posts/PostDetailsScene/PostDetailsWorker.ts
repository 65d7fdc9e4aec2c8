import { OperationError } from '@/core/OperationError';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { Feed } from '@/data/models/Feed';
import type { FeedDetailsInteractor } from '@/scenes/shared/details/FeedDetailsInteractor';

const { userPost, fishingWaterPost } = Feed.Type;

/** A message may take a water's own post for a user's: what isn't there is looked for elsewhere. */
export class PostDetailsWorker implements FeedDetailsInteractor.Worker {
  private readonly postTask = TaskConfigurator.instance.postTask();
  private readonly otherType: Feed.Type;

  constructor(
    private readonly id: string,
    private readonly type: Feed.Type | undefined,
  ) {
    this.otherType = type === userPost ? fishingWaterPost : userPost;
  }

  fetchFeed(): Promise<Feed> {
    const { id, type, otherType } = this;
    return this.postTask.fetchPost({ id, type }).catch((error: unknown) => {
      if (error !== OperationError.objectNotFound) throw error;
      return this.postTask.fetchPost({ id, type: otherType });
    });
  }

  observeFeed(onChange: (feed: Feed) => void) {
    const { id, type, otherType } = this;
    return this.postTask.observePostUpdates(id, type, {
      success: onChange,
      failure: (error) => {
        if (error !== OperationError.objectNotFound) return;
        // It takes the place of the first, and ends as that would.
        void this.postTask.observePostUpdates(id, otherType, { success: onChange, failure() {} });
      },
    });
  }
}
