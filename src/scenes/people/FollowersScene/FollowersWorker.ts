import { OwnerType } from '@/core/OwnerType';
import type { SceneTag } from '@/core/SceneTag';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { RouteParameters } from '@/navigation/RouteParameters';
import { pagesIn } from '@/scenes/shared/list/ListSource';

export class FollowersWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();
  private readonly fishingWaterTask = TaskConfigurator.instance.fishingWaterTask();

  followersOf({ id, type }: RouteParameters[SceneTag.FollowersScene]) {
    const { userTask, fishingWaterTask } = this;
    return type === OwnerType.user
      ? pagesIn(userTask.followers, { userId: id })
      : pagesIn(fishingWaterTask.followers, { fishingWaterId: id });
  }
}
