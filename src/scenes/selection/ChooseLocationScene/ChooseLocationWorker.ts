import { ApplicationLimits } from '@/core/ApplicationLimits';
import { OperationError } from '@/core/OperationError';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';

const { defaultRadiusInKilometers: radius } = ApplicationLimits.Map;

export class ChooseLocationWorker {
  private readonly fishingWaterTask = TaskConfigurator.instance.fishingWaterTask();

  /** The closest water, if there is any near the place. */
  async fetchClosestFishingWater(location: Location): Promise<FishingWater | undefined> {
    const closest = await this.findClosest(location);
    return closest && this.describe(closest);
  }

  async fetchFishingWater(id: string): Promise<FishingWater> {
    const { fishingWater } = await this.fishingWaterTask.fetchFishingWaterGeometry({ id });
    return this.describe(fishingWater);
  }

  private async findClosest(location: Location): Promise<FishingWater | undefined> {
    try {
      const request = { location, radius };
      return (await this.fishingWaterTask.fetchClosestFishingWater(request)).fishingWater;
    } catch (error) {
      if (error === OperationError.noDataAvailable) return undefined;
      throw error;
    }
  }

  /** The map data knows outlines, the backend all else. */
  private async describe({ uuid: id, geoJSON }: FishingWater): Promise<FishingWater> {
    const { fishingWater } = await this.fishingWaterTask.fetchFishingWater({ id });
    return Object.assign(fishingWater, { geoJSON });
  }
}
