import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { ImageService } from '@/data/services/images/ImageService';
import { FormItem } from '@/scenes/shared/form/FormItem';
import type { FishingSpotFormModels } from '../shared/form/FishingSpotFormModels';

export class EditFishingSpotWorker {
  private readonly fishingSpotTask = TaskConfigurator.instance.fishingSpotTask();
  private readonly item: FormItem<FishingSpotFormModels.Details>;

  constructor(private readonly spotId: string) {
    this.item = new FormItem(ImageService.Folder.fishingSpots, spotId, {
      fetch: () => this.fishingSpotTask.fetchFishingSpot(spotId),
      update: (edit) => this.fishingSpotTask.updateFishingSpot(spotId, edit),
    });
  }

  async fetchDetails(): Promise<FishingSpotFormModels.Details> {
    const spot = await this.fishingSpotTask.fetchFishingSpot(this.spotId);
    const { images, name, description } = spot;
    const details = { images, name, description };
    this.item.open(details);
    return details;
  }

  updateFishingSpot(details: FishingSpotFormModels.Details, isRetry: boolean): Promise<void> {
    return this.item.save(details, isRetry);
  }
}
