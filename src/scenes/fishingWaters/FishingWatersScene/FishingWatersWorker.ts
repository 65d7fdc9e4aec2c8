import { LocationManager } from '@/core/managers/LocationManager';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { County } from '@/data/models/County';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';
import type { Sorting } from '@/platform/cloud/documents.types';
import { hasPositionPermission } from '@/platform/devicePosition';
import { type ListSource, pagesIn } from '@/scenes/shared/list/ListSource';
import { closestWaters } from '@/scenes/shared/waters/closestWaters';

export class FishingWatersWorker {
  private readonly countyTask = TaskConfigurator.instance.countyTask();

  bestWaters(isPrivate: boolean, countyId: string | undefined): ListSource<FishingWater> {
    const task = TaskConfigurator.instance.fishingWaterTask();
    const order: Sorting = { field: 'rating', direction: 'desc' };
    return pagesIn(task.waters, { order, isPrivate, countyId });
  }

  closestPublicWaters(
    position: Promise<Location | undefined> | undefined,
    countyId: string | undefined,
  ): ListSource<FishingWater> {
    const task = TaskConfigurator.instance.fishingWaterTask();
    return closestWaters(task, position, { isPrivate: false, countyId });
  }

  /** Those with private waters. */
  fetchCounties(): Promise<County[]> {
    const order: Sorting = { field: 'privateFishingWatersCount', direction: 'desc' };
    return this.countyTask.fetchCounties({ order, hasPrivateFishingWaters: true });
  }

  mayFindPosition(): Promise<boolean> {
    return hasPositionPermission().catch(() => false);
  }

  /** Whatever goes wrong, there is no position. */
  findPosition(mayAsk: boolean): Promise<Location | undefined> {
    return new LocationManager().fetchUserLocation(mayAsk).catch(() => undefined);
  }
}
