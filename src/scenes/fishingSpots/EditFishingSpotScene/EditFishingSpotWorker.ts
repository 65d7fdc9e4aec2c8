import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { ImageService } from '@/data/services/images/ImageService';
import { PhotoUpload } from '@/scenes/shared/form/PhotoUpload';
import type { FishingSpotFormModels } from '../shared/form/FishingSpotFormModels';

export class EditFishingSpotWorker {
  private readonly fishingSpotTask = TaskConfigurator.instance.fishingSpotTask();
  private readonly photoUpload: PhotoUpload;

  constructor(private readonly spotId: string) {
    this.photoUpload = new PhotoUpload(ImageService.Folder.fishingSpots, spotId);
  }

  async fetchDetails(): Promise<FishingSpotFormModels.Details> {
    const spot = await this.fishingSpotTask.fetchFishingSpot(this.spotId);
    const { images, name, description } = spot;
    return { images, name, description };
  }

  async updateFishingSpot(details: FishingSpotFormModels.Details): Promise<void> {
    await this.photoUpload.upload(details.images);
    await this.fishingSpotTask.updateFishingSpot({ ...details, id: this.spotId });
  }
}
