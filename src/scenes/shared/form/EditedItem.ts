import type { Image } from '@/data/models/Image';
import type { ImageService } from '@/data/services/images/ImageService';
import type { Edit } from '@/data/services/shared/entries';
import { editPhotos } from './editPhotos';
import { FormEdit } from './FormEdit';
import { PhotoUpload } from './PhotoUpload';

/** Something with photos that is there already, and changed in a form. */
export class EditedItem<Fields extends { images: Image[] }> {
  private readonly edit = new FormEdit<Fields>();
  private readonly photoUpload: PhotoUpload;

  constructor(folder: ImageService.Folder, id: string) {
    this.photoUpload = new PhotoUpload(folder, id);
  }

  open(fields: Fields) {
    this.edit.open(fields);
  }

  /** Sends the new photos, and answers what is to be written then. */
  async send(fields: Fields): Promise<Edit<Fields>> {
    await this.photoUpload.upload(fields.images);
    const { known } = this.edit;
    const changes = this.edit.send(fields);
    if (!changes.images) return () => changes;
    return ({ images: stored }) => ({
      ...changes,
      images: known.reduce(
        (photos, { images }) => editPhotos(photos, images, fields.images),
        stored,
      ),
    });
  }
}
