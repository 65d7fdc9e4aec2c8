import { fill } from '@/core/helpers/fill';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { Feed } from '@/data/models/Feed';
import { ImageService } from '@/data/services/images/ImageService';
import { NewItem } from '@/scenes/shared/form/NewItem';
import { PhotoUpload } from '@/scenes/shared/form/PhotoUpload';
import { caughtFish } from '../shared/form/caughtFish';
import type { AddCatchModels } from './AddCatchModels';

export class AddCatchWorker {
  private readonly catchTask = TaskConfigurator.instance.catchTask();
  private readonly photoUpload: PhotoUpload;
  private readonly item: NewItem;

  constructor(catchId: string) {
    this.item = new NewItem(catchId);
    this.photoUpload = new PhotoUpload(ImageService.Folder.catches, catchId);
  }

  uploadPhotos({ images }: AddCatchModels.Details): Promise<void> {
    return this.photoUpload.upload(images);
  }

  addCatch(details: AddCatchModels.Details): Promise<Feed> {
    return this.catchTask.addCatch(this.newCatch(details));
  }

  private newCatch(details: AddCatchModels.Details): Feed {
    const { location, fishingWater, isLocationVisible } = details;
    return fill(new Feed(), {
      ...this.item.fields(),
      ...caughtFish(details),
      location,
      fishingWater,
      isLocationVisible,
      type: Feed.Type.catch,
    });
  }
}
