import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { FishingSpot } from '@/data/models/FishingSpot';

export class FishingSpotDetailsWorker {
  private readonly fishingSpotTask = TaskConfigurator.instance.fishingSpotTask();

  constructor(private readonly spotId: string) {}

  fetchSpot(): Promise<FishingSpot> {
    return this.fishingSpotTask.fetchFishingSpot(this.spotId);
  }

  /** A spot that is gone, or can't be followed for now, stays as it was last seen. */
  observeSpot(onChange: (spot: FishingSpot) => void) {
    return this.fishingSpotTask.observeFishingSpotUpdates(this.spotId, {
      success: onChange,
      failure() {},
    });
  }
}
