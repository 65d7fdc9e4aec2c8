import type { SceneTag } from '@/core/SceneTag';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { RouteParameters } from '@/navigation/RouteParameters';
import { sourceOf } from '@/scenes/shared/list/ListSource';

export class LikesWorker {
  private readonly likeTask = TaskConfigurator.instance.likeTask();

  likesOf(liked: RouteParameters[SceneTag.LikesScene]) {
    const { likeTask } = this;
    return sourceOf(liked, {
      fetchPage: likeTask.fetchLikes,
      reset: likeTask.resetFetchLikes,
      observe: likeTask.observeLikesUpdates,
      stop: likeTask.stopObserveLikesUpdates,
    });
  }
}
