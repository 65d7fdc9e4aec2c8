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
  fetchOutlines(isPrivate: boolean, county?: County): Promise<FishingWater[]> {
    return this.fishingWaterTask.fetchFishingWatersGeometries({
      isPrivate,
      countyId: county?.uuid,
    });
  }

  fetchFishingWater(id: string): Promise<FishingWater> {
    return this.fishingWaterTask.fetchFishingWater(id);
  }
}
