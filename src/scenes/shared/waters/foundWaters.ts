import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { FishingWater } from '@/data/models/FishingWater';
import { type ListSource, pagesOf } from '../list/ListSource';

/** Waters with one of the words in their name. */
export function foundWaters(searchedText: string): ListSource<FishingWater> {
  const task = TaskConfigurator.instance.fishingWaterTask();
  return pagesOf(
    (page) => task.searchFishingWaters({ ...page, searchedText }),
    task.resetSearchFishingWaters,
  );
}
