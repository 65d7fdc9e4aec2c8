import { ApplicationLimits } from '@/core/ApplicationLimits';
import { OperationError } from '@/core/OperationError';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';
import { describeWater } from '@/scenes/shared/waters/describeWater';

const { defaultRadiusInKilometers: radius } = ApplicationLimits.Map;

export class ChooseLocationWorker {
  private readonly fishingWaterTask = TaskConfigurator.instance.fishingWaterTask();

  /** The closest water, if there is any near the place. */
  async fetchClosestFishingWater(location: Location): Promise<FishingWater | undefined> {
    const closest = await this.findClosest(location);
    return closest && describeWater(closest);
  }

  async fetchFishingWater(id: string): Promise<FishingWater | undefined> {
    return describeWater(await this.fishingWaterTask.fetchFishingWaterGeometry(id));
  }

  private async findClosest(location: Location): Promise<FishingWater | undefined> {
    try {
      return await this.fishingWaterTask.fetchClosestFishingWater({ location, radius });
    } catch (error) {
      if (error === OperationError.noDataAvailable) return undefined;
      throw error;
    }
  }
}
