import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { FishingSpot } from '@/data/models/FishingSpot';
import { type ListSource, sourceOf } from '@/scenes/shared/list/ListSource';

export function userSpots(userId: string): ListSource<FishingSpot> {
  return sourceOf(TaskConfigurator.instance.fishingSpotTask().userSpots, { userId });
}

export function waterSpots(fishingWaterId: string): ListSource<FishingSpot> {
  return sourceOf(TaskConfigurator.instance.fishingSpotTask().waterSpots, { fishingWaterId });
}
