import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';
import type { Sorting } from '@/platform/cloud/documents.types';
import { type ListSource, pagesIn } from '@/scenes/shared/list/ListSource';
import { closestWaters } from '@/scenes/shared/waters/closestWaters';

export class ChooseFishingWaterWorker {
  private readonly fishingWaterTask = TaskConfigurator.instance.fishingWaterTask();

  /** By name, or the closest ones first. */
  allWaters(location: Location | undefined): ListSource<FishingWater> {
    const task = this.fishingWaterTask;
    if (location) return closestWaters(task, location);
    const order: Sorting = { field: 'name', direction: 'asc' };
    return pagesIn(task.waters, { order });
  }
}
