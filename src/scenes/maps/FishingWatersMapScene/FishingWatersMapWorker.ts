import { OperationError } from '@/core/OperationError';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { County } from '@/data/models/County';
import type { FishingWater } from '@/data/models/FishingWater';

export class FishingWatersMapWorker {
  private readonly countyTask = TaskConfigurator.instance.countyTask();
  private readonly fishingWaterTask = TaskConfigurator.instance.fishingWaterTask();

  fetchCounties(): Promise<County[]> {
    return this.countyTask.fetchCountiesGeometries();
  }

  fetchCounty(id: string): Promise<County> {
    return this.countyTask.fetchCountyGeometry(id);
  }

  /** Their outlines; without a county all there are. */
  async fetchOutlines(isPrivate: boolean, county?: County): Promise<FishingWater[]> {
    try {
      const filter = { isPrivate, countyId: county?.uuid };
      return await this.fishingWaterTask.fetchFishingWatersGeometries(filter);
    } catch (error) {
      if (error === OperationError.noDataAvailable) return [];
      throw error;
    }
  }

  fetchFishingWater(id: string): Promise<FishingWater> {
    return this.fishingWaterTask.fetchFishingWater(id);
  }
}
