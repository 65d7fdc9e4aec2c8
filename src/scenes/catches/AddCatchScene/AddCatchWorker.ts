import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { Feed } from '@/data/models/Feed';
import { User } from '@/data/models/User';
import { ImageService } from '@/data/services/images/ImageService';
import { PhotoUpload } from '@/scenes/shared/form/PhotoUpload';
import { capturedAt } from '../shared/form/capturedAt';
import { measureOf } from '../shared/form/measures';
import type { AddCatchModels } from './AddCatchModels';

export class AddCatchWorker {
  private readonly catchTask = TaskConfigurator.instance.catchTask();
  private readonly photoUpload: PhotoUpload;

  constructor(private readonly catchId: string) {
    this.photoUpload = new PhotoUpload(ImageService.Folder.catches, catchId);
  }

  uploadPhotos({ images }: AddCatchModels.Details): Promise<void> {
    return this.photoUpload.upload(images);
  }

  async addCatch(details: AddCatchModels.Details): Promise<Feed> {
    const { feed } = await this.catchTask.addCatch({ feed: this.newCatch(details) });
    return feed;
  }

  private newCatch(details: AddCatchModels.Details): Feed {
    const { species, weight, length, region: _region, ...others } = details;
    const now = new Date();
    return Object.assign(new Feed(), others, {
      uuid: this.catchId,
      createdAt: now,
      updatedAt: now,
      type: Feed.Type.catch,
      user: User.currentUser,
      species: species ? [species] : [],
      capturedAt: capturedAt(details),
      weight: measureOf(weight),
      length: measureOf(length),
    });
  }
}
