import { OperationError } from '@/core/OperationError';
import type { Image } from '@/data/models/Image';
import type { ImageService } from '@/data/services/images/ImageService';
import type { Edit } from '@/data/services/shared/entries';
import { editPhotos } from './editPhotos';
import { FormEdit } from './FormEdit';
import { PhotoUpload } from './PhotoUpload';

/** Something with photos that a form writes: new, or there already. */
export class FormItem<Fields extends { images: Image[] }> {
  private readonly edit = new FormEdit<Fields>();
  private readonly photoUpload: PhotoUpload;
  /** What was written without an answer may have arrived, and been deleted with its photos since. */
  private mayLackPhotos = false;

  constructor(
    folder: ImageService.Folder,
    id: string,
    private readonly store: FormItem.Store<Fields>,
  ) {
    this.photoUpload = new PhotoUpload(folder, id);
  }

  /** For what is there already. The original may hold more than the form shows. */
  open(fields: Fields, original?: Partial<Fields>) {
    this.edit.open(fields, original);
  }

  /** Sends the new photos first. A retry leaves alone whatever was changed since. */
  async save(fields: Fields, isRetry: boolean): Promise<void> {
    const stored = isRetry || this.mayLackPhotos ? await this.findStored() : undefined;
    const isMerged = isRetry && stored;
    if (this.mayLackPhotos) {
      this.photoUpload.forgetAllBut(stored?.images);
      this.mayLackPhotos = false;
    }
    await this.photoUpload.upload(isMerged ? this.photosIn(stored, fields) : fields.images);
    this.mayLackPhotos = true;
    const changes = this.edit.send(fields);
    const edit: Edit<Fields> = (latest) => ({
      ...(isRetry ? this.edit.withoutNewer(changes, latest) : changes),
      ...(changes.images && { images: this.photosIn(latest, fields) }),
    });
    await (this.store.add && !isMerged ? this.store.add(fields) : this.store.update(edit));
  }

  /** Nothing when something new has never arrived, or is gone again. */
  private async findStored(): Promise<Partial<Fields> | undefined> {
    try {
      return await this.store.fetch();
    } catch (error) {
      if (this.store.add && error === OperationError.objectNotFound) return undefined;
      throw error;
    }
  }

  private photosIn(stored: Partial<Fields>, { images }: Fields): Image[] {
    return this.edit.known.reduce(
      (photos, known) => editPhotos(photos, known.images ?? [], images),
      stored.images ?? [],
    );
  }
}

export namespace FormItem {
  /** Where it is kept. */
  export interface Store<Fields> {
    fetch(): Promise<Partial<Fields>>;
    update(edit: Edit<Fields>): Promise<void>;
    /** Only for something new. */
    add?(fields: Fields): Promise<unknown>;
  }
}
