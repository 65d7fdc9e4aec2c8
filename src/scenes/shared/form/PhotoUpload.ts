import { ApplicationLimits } from '@/core/ApplicationLimits';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Image } from '@/data/models/Image';
import { ImageService } from '@/data/services/images/ImageService';

const { sizeOriginal } = ApplicationLimits.Storage.Image.Size;

/** Sends the new photos of a form, each of them once, however often the form is saved. */
export class PhotoUpload {
  private readonly imageTask = TaskConfigurator.instance.imageTask();
  private sentIds = new Set<string>();
  private readonly reference: ImageService.Reference;

  constructor(folder: ImageService.Folder, ownerId: string) {
    this.reference = new ImageService.Reference(ownerId, folder, sizeOriginal);
  }

  async upload(images: readonly Image[]): Promise<void> {
    for (const image of images) {
      if (image.uri === undefined || this.sentIds.has(image.uuid)) continue;
      await this.imageTask.uploadImage({ reference: this.reference, image });
      this.sentIds.add(image.uuid);
    }
  }

  /** The others may be gone again. */
  forgetAllBut(stored: readonly Image[] = []) {
    this.sentIds = new Set(stored.map(({ uuid }) => uuid));
  }
}
