import type { SceneTag } from '@/core/SceneTag';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { RouteParameters } from '@/navigation/RouteParameters';
import { sourceOf } from '@/scenes/shared/list/ListSource';

export class LikesWorker {
  private readonly likeTask = TaskConfigurator.instance.likeTask();

  likesOf({ id, type }: RouteParameters[SceneTag.LikesScene]) {
    return sourceOf(this.likeTask.likes, { entityId: id, entityType: type });
  }
}
