/*
 * Builds the cell of a review: a RemarkPresenter fills in the author, text and time, and the
 * rating and photos are added on top. The photo methods are inherited, but start from small
 * copies.
 */
import { fill } from '@/core/helpers/fill';
import type { Review } from '@/data/models/Review';
import { ImageService } from '@/data/services/images/ImageService';
import { ratingText } from '@/localization/ratingText';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { ReviewCell } from '../reviews/ReviewCell';
import { PhotosPresenter } from './PhotosPresenter';
import { RemarkPresenter } from './RemarkPresenter';

export class ReviewPresenter extends PhotosPresenter<Review> {
  private readonly remarks = new RemarkPresenter(
    ReviewCell.Model,
    ComponentsStyle.instance.reviewView().avatarDimension,
  );

  constructor() {
    super(ImageService.Folder.reviews);
  }

  cellModel(review: Review): ReviewCell.Model {
    return fill(this.remarks.model(review), {
      rating: ratingText(review.rating),
      images: this.images(review),
    });
  }

  /** Reviews show thumbnails. */
  override images(review: Review, withOriginal?: boolean): FallbackImage[] {
    // Tries the 200 and 400 copies instead of 600 and 1024. The inherited slider, cover and
    // thumbnail call images(), so they use the small copies as well.
    return this.editImages(review, review.images, withOriginal);
  }
}
