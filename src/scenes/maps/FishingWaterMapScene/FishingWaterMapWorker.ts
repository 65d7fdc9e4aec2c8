import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { FishingWater } from '@/data/models/FishingWater';

export class FishingWaterMapWorker {
  private readonly fishingWaterTask = TaskConfigurator.instance.fishingWaterTask();

  async fetchFishingWater(id: string): Promise<FishingWater> {
    const [water, geoJSON] = await Promise.all([
      this.fishingWaterTask.fetchFishingWater(id),
      this.fetchOutline(id),
    ]);
    return Object.assign(water, { geoJSON });
  }

  /** The map can do without. */
  private async fetchOutline(id: string): Promise<string | undefined> {
    try {
      return (await this.fishingWaterTask.fetchFishingWaterGeometry(id)).geoJSON;
    } catch {
      return undefined;
    }
  }
}
