import type { Review } from '@/data/models/Review';
import { ImageService } from '@/data/services/images/ImageService';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { PhotosPresenter } from './PhotosPresenter';

export class ReviewPresenter extends PhotosPresenter<Review> {
  constructor() {
    super(ImageService.Folder.reviews);
  }

  /** Reviews show thumbnails. */
  override images(review: Review, withOriginal?: boolean): FallbackImage[] {
    return this.editImages(review, review.images, withOriginal);
  }
}
