import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { FishingSpot } from '@/data/models/FishingSpot';
import { User } from '@/data/models/User';
import { ImageService } from '@/data/services/images/ImageService';
import { PhotoUpload } from '@/scenes/shared/form/PhotoUpload';
import type { AddFishingSpotModels } from './AddFishingSpotModels';

export class AddFishingSpotWorker {
  private readonly fishingSpotTask = TaskConfigurator.instance.fishingSpotTask();
  private readonly photoUpload: PhotoUpload;

  constructor(private readonly spotId: string) {
    this.photoUpload = new PhotoUpload(ImageService.Folder.fishingSpots, spotId);
  }

  uploadPhotos({ images }: AddFishingSpotModels.Details): Promise<void> {
    return this.photoUpload.upload(images);
  }

  async addFishingSpot(details: AddFishingSpotModels.Details): Promise<FishingSpot> {
    const { region: _region, ...facts } = details;
    const now = new Date();
    const { fishingSpot } = await this.fishingSpotTask.addFishingSpot({
      fishingSpot: Object.assign(new FishingSpot(), facts, {
        uuid: this.spotId,
        createdAt: now,
        updatedAt: now,
        user: User.currentUser,
      }),
    });
    return fishingSpot;
  }
}
