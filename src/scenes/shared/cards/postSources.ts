import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Feed } from '@/data/models/Feed';
import { type ListSource, sourceOf } from '@/scenes/shared/list/ListSource';

export function userPosts(userId: string): ListSource<Feed> {
  return sourceOf(TaskConfigurator.instance.postTask().userPosts, { userId });
}

/** Also what people write at the water. */
export function waterPosts(fishingWaterId: string): ListSource<Feed> {
  return sourceOf(TaskConfigurator.instance.postTask().waterPosts, { fishingWaterId });
}
