import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { ImageService } from '@/data/services/images/ImageService';
import { EditedItem } from '@/scenes/shared/form/EditedItem';
import type { FishingSpotFormModels } from '../shared/form/FishingSpotFormModels';

export class EditFishingSpotWorker {
  private readonly fishingSpotTask = TaskConfigurator.instance.fishingSpotTask();
  private readonly item: EditedItem<FishingSpotFormModels.Details>;

  constructor(private readonly spotId: string) {
    this.item = new EditedItem(ImageService.Folder.fishingSpots, spotId);
  }

  async fetchDetails(): Promise<FishingSpotFormModels.Details> {
    const spot = await this.fishingSpotTask.fetchFishingSpot(this.spotId);
    const { images, name, description } = spot;
    const details = { images, name, description };
    this.item.open(details);
    return details;
  }

  async updateFishingSpot(details: FishingSpotFormModels.Details): Promise<void> {
    await this.fishingSpotTask.updateFishingSpot(this.spotId, await this.item.send(details));
  }
}
