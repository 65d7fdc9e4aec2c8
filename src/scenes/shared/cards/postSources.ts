import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Feed } from '@/data/models/Feed';
import { type ListSource, sourceOf } from '@/scenes/shared/list/ListSource';

export function userPosts(userId: string): ListSource<Feed> {
  const postTask = TaskConfigurator.instance.postTask();
  return sourceOf(
    { userId },
    {
      fetchPage: postTask.fetchUserPosts,
      reset: postTask.resetFetchUserPosts,
      observe: postTask.observeUserPostsUpdates,
      stop: postTask.stopObserveUserPostsUpdates,
    },
  );
}

/** Also what people write at the water. */
export function waterPosts(fishingWaterId: string): ListSource<Feed> {
  const postTask = TaskConfigurator.instance.postTask();
  return sourceOf(
    { fishingWaterId },
    {
      fetchPage: postTask.fetchFishingWaterPosts,
      reset: postTask.resetFetchFishingWaterPosts,
      observe: postTask.observeFishingWaterPostsUpdates,
      stop: postTask.stopObserveFishingWaterPostsUpdates,
    },
  );
}
