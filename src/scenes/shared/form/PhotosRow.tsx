import { PureComponent } from 'react';
import type { Image } from '@/data/models/Image';
import type { ImageService } from '@/data/services/images/ImageService';
import { AddImagesView } from '@/ui/kit/forms/AddImagesView';
import { photoPlaceholder } from '@/ui/shared/presenters/placeholders';
import { StoredImages } from '@/ui/shared/presenters/StoredImages';
import { PhotoSlots } from './PhotoSlots';

/** Newly picked photos show from their files, the others from their small copies. */
export class PhotosRow extends PureComponent<PhotosRow.Props> {
  private readonly stored = new StoredImages(this.props.folder, photoPlaceholder);

  override render() {
    const { images, ownerId, slots } = this.props;
    const photos = images.map((image) => ({
      id: image.uuid,
      image: this.stored.image({ uuid: ownerId }, image, StoredImages.small),
    }));
    return (
      <AddImagesView
        photos={photos}
        count={PhotoSlots.COUNT}
        onPressSlot={(index) => slots.shouldFill(index)}
        onPressDelete={(index) => slots.shouldEmpty(index)}
      />
    );
  }
}

export namespace PhotosRow {
  export interface Props {
    images: readonly Image[];
    /** Whose photos they are. */
    ownerId: string;
    folder: ImageService.Folder;
    slots: PhotoSlots;
  }
}
