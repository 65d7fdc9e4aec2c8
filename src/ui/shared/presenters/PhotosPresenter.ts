/*
 * Turns the photos of an entity into chains of copies, each ending on a placeholder, in the sizes
 * that a card, form, gallery or thumbnail needs. StoredImages builds the chains; this class picks
 * the photos and the size. The slider, the cover and the thumbnail all go through images(), so a
 * subclass that overrides it changes them too.
 */
import type { Image } from '@/data/models/Image';
import type { ImageService } from '@/data/services/images/ImageService';
import { FallbackImage } from '@/ui/kit/images/FallbackImage';
import type { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import type { PhotoPager } from '../cards/PhotoPager';
import { photoPlaceholder } from './placeholders';
import { StoredImages } from './StoredImages';

interface Photographed {
  /**
   * Part of the storage address. Without it only picked photos show, from their files.
   */
  uuid?: string;
  images: Image[];
}

/** The photos of something, for each place where they show. */
export abstract class PhotosPresenter<Entity extends Photographed> {
  protected readonly stored: StoredImages;

  constructor(
    folder: ImageService.Folder,
    private readonly placeholder = photoPlaceholder,
  ) {
    // The placeholder is needed in two places: here it ends each chain, and in thumbnail() it
    // stands for an entity without photos.
    this.stored = new StoredImages(folder, placeholder);
  }

  /**
   * Each photo tries its 600 copy, then 1024, then the original if asked for, then the
   * placeholder.
   */
  images(entity: Entity, withOriginal?: boolean): FallbackImage[] {
    return entity.images.map((image) =>
      this.stored.image(entity, image, StoredImages.large, withOriginal),
    );
  }

  /** Photos to swipe through, if there are any. */
  sliderModel(
    entity: Entity,
    state: PhotoPager.Model['state'],
    withOriginal?: boolean,
  ): PhotoPager.Model | undefined {
    const images = this.images(entity, withOriginal);
    return images.length > 0 ? { images, state } : undefined;
  }

  /** For the slots of a form, which may hold newly picked photos. */
  editImages(entity: Entity, images: Image[], withOriginal?: boolean): FallbackImage[] {
    // Only the uuid of the entity is used here; its own photos are ignored in favour of those
    // passed in.
    return images.map((image) =>
      this.stored.image(entity, image, StoredImages.small, withOriginal),
    );
  }

  galleryImages(entity: Entity): FallbackImage[] {
    return entity.images.map((image) => this.stored.image(entity, image, StoredImages.gallery));
  }

  coverImage(entity: Entity | undefined, withOriginal?: boolean): FallbackImage | undefined {
    // Undefined both for a missing entity and for one without photos, so callers choose what to
    // show instead.
    return entity && this.images(entity, withOriginal)[0];
  }

  /** The small picture beside a name. */
  thumbnail(entity: Entity): LoadingImageView.Picture {
    const { imageBackgroundColor, imageBorderRadius, imageActivityIndicatorColor } =
      ComponentsStyle.instance.fishingWaterCell();
    return {
      image: this.coverImage(entity) ?? new FallbackImage(this.placeholder, []),
      activityIndicatorColor: imageActivityIndicatorColor,
      imageBackgroundColor,
      borderRadius: imageBorderRadius,
    };
  }

  protected previewUrl(entity: Entity): string | undefined {
    // An empty list passes undefined on, which gives no address.
    return this.stored.previewUrl(entity, entity.images[0]);
  }
}
