import { fill } from '@/core/helpers/fill';
import { Experience } from '@/data/models/Experience';
import type { Review } from '@/data/models/Review';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { SceneRouter } from '@/navigation/SceneRouter';
import type { HeldList } from '@/scenes/shared/list/HeldList';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { showPointsAlert } from '@/ui/shared/alerts/showPointsAlert';
import { ReviewPresenter } from '@/ui/shared/presenters/ReviewPresenter';
import type { ReviewCell } from '@/ui/shared/reviews/ReviewCell';
import { ReviewsLocalization } from './ReviewsLocalization';

export class ReviewsPresenter extends ListPresenter<Review, ReviewCell.Model> {
  protected override readonly noMoreItemsText = ReviewsLocalization.instance.noMoreItemsText;
  private readonly reviewPresenter = new ReviewPresenter();

  protected override newCell(review: Review) {
    const isMoreLoading = this.isBusy(review);
    return fill(this.reviewPresenter.cellModel(review), { isMoreLoading });
  }

  /** The invitation to write one stands above the others as soon as there are any. */
  override presentList(list: HeldList<Review>) {
    fill(this.model.listView, { showHeader: list.pageCount > 0 });
    super.presentList(list);
  }

  galleryImages(review: Review): FallbackImage[] {
    return this.reviewPresenter.galleryImages(review);
  }

  presentPoints(router: SceneRouter) {
    showPointsAlert(router, {
      points: Experience.Points.addReview,
      message: ApplicationLocalization.instance.experienceShareReviewAlertMessage,
      image: ApplicationStyle.images.addReviewBadgeIcon,
    });
  }
}
