import { ApplicationLimits } from '@/core/ApplicationLimits';
import { EventManager } from '@/core/EventManager';
import { copyFields } from '@/core/helpers/copyFields';
import { imagesEquals } from '@/core/helpers/equality';
import type { SceneTag } from '@/core/SceneTag';
import { Report } from '@/data/models/Report';
import { Review } from '@/data/models/Review';
import type { RouteParameters } from '@/navigation/RouteParameters';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { RemarksInteractor } from '../shared/RemarksInteractor';
import { ownReviews } from './ownReviews';
import type { ReviewsPresenter } from './ReviewsPresenter';
import { ReviewsWorker } from './ReviewsWorker';

const { addReview } = EventManager.Event;

export class ReviewsInteractor extends RemarksInteractor<Review, ReviewsPresenter> {
  private readonly worker = new ReviewsWorker();

  constructor(
    private readonly reviewed: RouteParameters[SceneTag.ReviewsScene],
    presenter: ReviewsPresenter,
    router: SceneRouter,
  ) {
    super(presenter, router, ownReviews, Report.Reason.Type.review);
  }

  protected override newLists() {
    const reviews = this.worker.reviewsOf(this.reviewed);
    return [this.hold(reviews, ApplicationLimits.PaginationLimit.reviews)] as const;
  }

  override shouldSetupScene() {
    const stop = EventManager.instance.observeEvent(addReview, this.reviewWasAdded);
    this.lifetime.add(stop);
    super.shouldSetupScene();
  }

  updateItem(review: Review, source: Review) {
    const { images } = review;
    copyFields(review, source);
    // The phone has one's own new photos before the backend has made its copies.
    if (imagesEquals(images, source.images)) review.images = images;
  }

  shouldAddReview() {
    this.router.navigateToAddReview(this.reviewed);
  }

  shouldOpenPhoto(id: string | undefined, index: number) {
    const review = this.find(id);
    if (!review) return;
    const images = this.presenter.galleryImages(review);
    this.router.navigateToGalleryImage({ images, selectedIndex: index });
  }

  /** Reviews of something else may be open below. */
  private readonly reviewWasAdded = ({ entity }: EventManager.Model) => {
    if (!(entity instanceof Review)) return;
    const place = entity.fishingWater ?? entity.fishingSpot;
    if (place?.uuid !== this.reviewed.id) return;
    this.shownList.add(entity);
    this.presenter.presentPoints(this.router);
  };
}
