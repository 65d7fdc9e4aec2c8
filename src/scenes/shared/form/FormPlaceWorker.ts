import { ApplicationLimits } from '@/core/ApplicationLimits';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { determineClosestDistanceFromLocationToGeoJSON } from '@/data/local/closestDistance';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';
import { describeWater } from '../waters/describeWater';

const { defaultRadiusInKilometers: radius, recommendedDistance } = ApplicationLimits.Map;

export class FormPlaceWorker {
  private readonly fishingWaterTask = TaskConfigurator.instance.fishingWaterTask();

  /**
   * The water that somebody at this place most likely means. Fails when there is one that can't be
   * read just now: it may be private, and the place secret.
   */
  async fetchFishingWaterAt(location: Location): Promise<FishingWater | undefined> {
    const closest = await this.findOnMap(location);
    return closest && describeWater(closest);
  }

  private async findOnMap(location: Location): Promise<FishingWater | undefined> {
    const closest = await this.fishingWaterTask
      .fetchClosestFishingWater({ location, radius })
      .catch(() => undefined);
    const distance = determineClosestDistanceFromLocationToGeoJSON(location, closest?.geoJSON);
    return distance !== undefined && distance < recommendedDistance ? closest : undefined;
  }
}
