import { LocationManager } from '@/core/managers/LocationManager';
import { CollectionField } from '@/core/schema/CollectionField';
import { Order } from '@/core/schema/Order';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { County } from '@/data/models/County';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';
import { hasPositionPermission } from '@/platform/devicePosition';
import { type ListSource, pagesOf } from '@/scenes/shared/list/ListSource';
import { closestWaters } from '@/scenes/shared/waters/closestWaters';

export class FishingWatersWorker {
  private readonly countyTask = TaskConfigurator.instance.countyTask();

  bestWaters(isPrivate: boolean, countyId: string | undefined): ListSource<FishingWater> {
    const task = TaskConfigurator.instance.fishingWaterTask();
    const request = { order: new Order(CollectionField.rating, 'desc'), isPrivate, countyId };
    return pagesOf((page) => task.fetchFishingWaters({ ...page, ...request }));
  }

  closestPublicWaters(
    position: Promise<Location | undefined> | undefined,
    countyId: string | undefined,
  ): ListSource<FishingWater> {
    const task = TaskConfigurator.instance.fishingWaterTask();
    return closestWaters(task, position, { isPrivate: false, countyId });
  }

  /** Those with private waters. */
  async fetchCounties(): Promise<County[]> {
    const order = new Order(CollectionField.privateFishingWatersCount, 'desc');
    const request = { order, hasPrivateFishingWaters: true };
    const { counties } = await this.countyTask.fetchCounties(request);
    return counties.filter(({ privateFishingWatersCount }) => privateFishingWatersCount > 0);
  }

  mayFindPosition(): Promise<boolean> {
    return hasPositionPermission().catch(() => false);
  }

  /** Whatever goes wrong, there is no position. */
  findPosition(mayAsk: boolean): Promise<Location | undefined> {
    return new Promise((resolve) => {
      const fail = () => resolve(undefined);
      void new LocationManager({
        locationManagerLogicSuccessDidFetchUserLocation: resolve,
        locationManagerLogicFailureDidFetchUserLocationCancelled: fail,
        locationManagerLogicFailureDidFetchUserLocationUnavailable: fail,
        locationManagerLogicFailureDidFetchUserLocationTimeout: fail,
        locationManagerLogicFailureDidFetchUserLocationUnauthorized: fail,
      }).fetchUserLocation(mayAsk);
    });
  }
}
