import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { County } from '@/data/models/County';
import type { FishingWater } from '@/data/models/FishingWater';

export class FishingWatersMapWorker {
  private readonly countyTask = TaskConfigurator.instance.countyTask();
  private readonly fishingWaterTask = TaskConfigurator.instance.fishingWaterTask();

  async fetchCounties(): Promise<County[]> {
    return (await this.countyTask.fetchCountiesGeometries()).counties;
  }

  async fetchCounty(id: string): Promise<County> {
    return (await this.countyTask.fetchCountyGeometry({ id })).county;
  }

  /** Their outlines; without a county all there are. */
  async fetchOutlines(isPrivate: boolean, county?: County): Promise<FishingWater[]> {
    const request = { isPrivate, county };
    return (await this.fishingWaterTask.fetchFishingWatersGeometries(request)).fishingWaters;
  }

  async fetchFishingWater(id: string): Promise<FishingWater> {
    return (await this.fishingWaterTask.fetchFishingWater({ id })).fishingWater;
  }
}
