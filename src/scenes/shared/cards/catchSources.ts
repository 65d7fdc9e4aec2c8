import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Feed } from '@/data/models/Feed';
import type { FishingWaterCatches, UserCatches } from '@/data/services/catches/CatchService';
import { type ListSource, sourceOf } from '@/scenes/shared/list/ListSource';

export function userCatches(owner: UserCatches): ListSource<Feed> {
  const catchTask = TaskConfigurator.instance.catchTask();
  return sourceOf(owner, {
    fetchPage: catchTask.fetchUserCatches,
    reset: catchTask.resetFetchUserCatches,
    observe: catchTask.observeUserCatchesUpdates,
    stop: catchTask.stopObserveUserCatchesUpdates,
  });
}

export function waterCatches(owner: FishingWaterCatches): ListSource<Feed> {
  const catchTask = TaskConfigurator.instance.catchTask();
  return sourceOf(owner, {
    fetchPage: catchTask.fetchFishingWaterCatches,
    reset: catchTask.resetFetchFishingWaterCatches,
    observe: catchTask.observeFishingWaterCatchesUpdates,
    stop: catchTask.stopObserveFishingWaterCatchesUpdates,
  });
}
