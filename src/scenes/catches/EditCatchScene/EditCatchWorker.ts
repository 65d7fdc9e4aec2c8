import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { ImageService } from '@/data/services/images/ImageService';
import { toTypedText } from '@/localization/typedNumbers';
import { PhotoUpload } from '@/scenes/shared/form/PhotoUpload';
import { capturedAt } from '../shared/form/capturedAt';
import type { CatchFormModels } from '../shared/form/CatchFormModels';
import { measureOf } from '../shared/form/measures';

export class EditCatchWorker {
  private readonly catchTask = TaskConfigurator.instance.catchTask();
  private readonly photoUpload: PhotoUpload;

  constructor(private readonly catchId: string) {
    this.photoUpload = new PhotoUpload(ImageService.Folder.catches, catchId);
  }

  async fetchDetails(): Promise<CatchFormModels.Details> {
    const feed = await this.catchTask.fetchCatch(this.catchId);
    const { images, description, species, weight, length, isPersonalRecord } = feed;
    return {
      images,
      description,
      species: species[0],
      weight: weight === undefined ? undefined : toTypedText(weight),
      length: length === undefined ? undefined : toTypedText(length),
      capturedAt: feed.capturedAt,
      openedAt: new Date(),
      isPersonalRecord,
    };
  }

  async updateCatch(details: CatchFormModels.Details): Promise<void> {
    await this.photoUpload.upload(details.images);
    await this.catchTask.updateCatch({
      ...details,
      id: this.catchId,
      capturedAt: capturedAt(details),
      weight: measureOf(details.weight),
      length: measureOf(details.length),
    });
  }
}
