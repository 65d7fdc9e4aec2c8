import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { Feed } from '@/data/models/Feed';
import { ImageService } from '@/data/services/images/ImageService';
import { NewItem } from '@/scenes/shared/form/NewItem';
import { PhotoUpload } from '@/scenes/shared/form/PhotoUpload';
import { capturedAt } from '../shared/form/capturedAt';
import { measureOf } from '../shared/form/measures';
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
    const { species, weight, length, region: _region, openedAt: _openedAt, ...others } = details;
    return Object.assign(new Feed(), others, {
      ...this.item.fields(),
      type: Feed.Type.catch,
      species: species ? [species] : [],
      capturedAt: capturedAt(details),
      weight: measureOf(weight),
      length: measureOf(length),
    });
  }
}
