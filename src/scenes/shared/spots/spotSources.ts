import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { FishingSpot } from '@/data/models/FishingSpot';
import { type ListSource, sourceOf } from '@/scenes/shared/list/ListSource';

export function userSpots(userId: string): ListSource<FishingSpot> {
  const spotTask = TaskConfigurator.instance.fishingSpotTask();
  return sourceOf(
    { userId },
    {
      fetchPage: spotTask.fetchUserFishingSpots,
      reset: spotTask.resetFetchUserFishingSpots,
      observe: spotTask.observeUserFishingSpotsUpdates,
      stop: spotTask.stopObserveUserFishingSpotsUpdates,
    },
  );
}

export function waterSpots(fishingWaterId: string): ListSource<FishingSpot> {
  const spotTask = TaskConfigurator.instance.fishingSpotTask();
  return sourceOf(
    { fishingWaterId },
    {
      fetchPage: spotTask.fetchFishingWaterFishingSpots,
      reset: spotTask.resetFetchFishingWaterFishingSpots,
      observe: spotTask.observeFishingWaterFishingSpotsUpdates,
      stop: spotTask.stopObserveFishingWaterFishingSpotsUpdates,
    },
  );
}
