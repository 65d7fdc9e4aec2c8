import { ApplicationLimits } from '@/core/ApplicationLimits';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Image } from '@/data/models/Image';
import { ImageService } from '@/data/services/images/ImageService';

const { sizeOriginal } = ApplicationLimits.Storage.Image.Size;

/** Sends the new photos of a form, each of them once, however often the form is saved. */
export class PhotoUpload {
  private readonly imageTask = TaskConfigurator.instance.imageTask();
  private readonly uploads = new Map<string, Promise<void>>();
  private readonly reference: ImageService.Reference;

  constructor(folder: ImageService.Folder, ownerId: string) {
    this.reference = new ImageService.Reference(ownerId, folder, sizeOriginal);
  }

  /** Done when all of them have arrived. */
  async upload(images: readonly Image[]): Promise<void> {
    const newImages = images.filter(({ uri }) => uri !== undefined);
    await Promise.all(newImages.map((image) => this.uploadOnce(image)));
  }

  private uploadOnce(image: Image): Promise<void> {
    const { reference, uploads } = this;
    const upload = uploads.get(image.uuid) ?? this.imageTask.uploadImage({ reference, image });
    uploads.set(image.uuid, upload);
    return upload.catch((error: unknown) => {
      uploads.delete(image.uuid);
      throw error;
    });
  }
}
