import { ApplicationLimits } from '@/core/ApplicationLimits';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Image } from '@/data/models/Image';
import { ImageService } from '@/data/services/images/ImageService';
import { CompoundImage, type PictureResizeMode } from '@/ui/kit/images/CompoundImage';
import { FallbackImage } from '@/ui/kit/images/FallbackImage';

const { Size } = ApplicationLimits.Storage.Image;
type Size = ApplicationLimits.Storage.Image.Size;

/** Whose picture it is. */
type Owner = { uuid?: string } | undefined;

interface Look {
  /** The copy to show, then those to fall back on. */
  sizes: Size[];
  resizeMode: PictureResizeMode;
}

/** Finds the copies that the backend keeps of the pictures of one kind of owner. */
export class StoredImages {
  private readonly imageTask = TaskConfigurator.instance.imageTask();

  constructor(
    private readonly folder: ImageService.Folder,
    private readonly placeholder: CompoundImage,
  ) {}

  /** Ends on the placeholder when no copy can be loaded. */
  image(owner: Owner, image: Image | undefined, look: Look, withOriginal = false): FallbackImage {
    const sizes = withOriginal ? [...look.sizes, Size.sizeOriginal] : look.sizes;
    const copies = sizes.flatMap((size) => {
      // A picked photo that is not uploaded yet shows from its file, at any size.
      const uri = image?.uri ?? this.url(owner, image, size);
      return uri ? [new CompoundImage({ uri }, look.resizeMode)] : [];
    });
    const [first = this.placeholder, ...others] = copies;
    return new FallbackImage(first, [...others, this.placeholder]);
  }

  /** What a share link shows, to others as well. */
  previewUrl(owner: Owner, image: Image | undefined): string | undefined {
    return this.url(owner, image, Size.size1024);
  }

  private url(owner: Owner, image: Image | undefined, size: Size): string | undefined {
    if (!image || !owner?.uuid) return undefined;
    const reference = new ImageService.Reference(owner.uuid, this.folder, size);
    return this.imageTask.fetchImageUrl({ reference, image });
  }
}

export namespace StoredImages {
  export const small: Look = { sizes: [Size.size200, Size.size400], resizeMode: 'cover' };
  export const large: Look = { sizes: [Size.size600, Size.size1024], resizeMode: 'cover' };
  export const whole: Look = { sizes: [Size.sizeOriginal], resizeMode: 'contain' };
  export const gallery: Look = {
    sizes: [Size.sizeOriginal, Size.size2048],
    resizeMode: 'contain',
  };
}
