import { ApplicationLimits } from '@/core/ApplicationLimits';
import { OperationError } from '@/core/OperationError';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { determineClosestDistanceFromLocationToGeoJSON } from '@/data/local/closestDistance';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';

const { defaultRadiusInKilometers: radius, recommendedDistance } = ApplicationLimits.Map;

export class FormPlaceWorker {
  private readonly fishingWaterTask = TaskConfigurator.instance.fishingWaterTask();

  /** The water that somebody at this place most likely means. Fails only without a connection. */
  async fetchFishingWaterAt(location: Location): Promise<FishingWater | undefined> {
    try {
      const { fishingWater: closest } = await this.fishingWaterTask.fetchClosestFishingWater({
        location,
        radius,
      });
      const { uuid: id, geoJSON } = closest;
      const distance = determineClosestDistanceFromLocationToGeoJSON(location, geoJSON);
      if (distance === undefined || distance >= recommendedDistance) return undefined;
      const { fishingWater } = await this.fishingWaterTask.fetchFishingWater({ id });
      return Object.assign(fishingWater, { geoJSON });
    } catch (error) {
      if (error === OperationError.noInternetConnection) throw error;
      return undefined;
    }
  }
}
