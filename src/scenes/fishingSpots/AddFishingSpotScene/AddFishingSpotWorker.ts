import { fill } from '@/core/helpers/fill';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { FishingSpot } from '@/data/models/FishingSpot';
import { ImageService } from '@/data/services/images/ImageService';
import { NewItem } from '@/scenes/shared/form/NewItem';
import { PhotoUpload } from '@/scenes/shared/form/PhotoUpload';
import type { AddFishingSpotModels } from './AddFishingSpotModels';

export class AddFishingSpotWorker {
  private readonly fishingSpotTask = TaskConfigurator.instance.fishingSpotTask();
  private readonly photoUpload: PhotoUpload;
  private readonly item: NewItem;

  constructor(spotId: string) {
    this.item = new NewItem(spotId);
    this.photoUpload = new PhotoUpload(ImageService.Folder.fishingSpots, spotId);
  }

  uploadPhotos({ images }: AddFishingSpotModels.Details): Promise<void> {
    return this.photoUpload.upload(images);
  }

  addFishingSpot(details: AddFishingSpotModels.Details): Promise<FishingSpot> {
    const { region: _region, ...facts } = details;
    const spot = fill(new FishingSpot(), { ...facts, ...this.item.fields() });
    return this.fishingSpotTask.addFishingSpot(spot);
  }
}
