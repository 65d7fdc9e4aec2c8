import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Feed } from '@/data/models/Feed';
import type { CatchTaskModels } from '@/data/services/catches/CatchTaskModels';
import { type ListSource, sourceOf } from '@/scenes/shared/list/ListSource';

export function userCatches(owner: CatchTaskModels.UserCatches): ListSource<Feed> {
  const catchTask = TaskConfigurator.instance.catchTask();
  return sourceOf(owner, {
    fetchPage: catchTask.fetchUserCatches,
    reset: catchTask.resetFetchUserCatches,
    observe: catchTask.observeUserCatchesUpdates,
    stop: catchTask.stopObserveUserCatchesUpdates,
  });
}

export function waterCatches(owner: CatchTaskModels.FishingWaterCatches): ListSource<Feed> {
  const catchTask = TaskConfigurator.instance.catchTask();
  return sourceOf(owner, {
    fetchPage: catchTask.fetchFishingWaterCatches,
    reset: catchTask.resetFetchFishingWaterCatches,
    observe: catchTask.observeFishingWaterCatchesUpdates,
    stop: catchTask.stopObserveFishingWaterCatchesUpdates,
  });
}
