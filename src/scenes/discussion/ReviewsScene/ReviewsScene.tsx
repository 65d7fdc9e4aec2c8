import { SceneTag } from '@/core/SceneTag';
import type { Review } from '@/data/models/Review';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { ListScene } from '@/scenes/shared/list/ListScene';
import { newBar } from '@/scenes/shared/PushedScene';
import { UnderlinedRow } from '@/ui/kit/lists/UnderlinedRow';
import { AddReviewView } from '@/ui/shared/reviews/AddReviewView';
import { ReviewCell } from '@/ui/shared/reviews/ReviewCell';
import { ReviewsInteractor } from './ReviewsInteractor';
import { ReviewsLocalization } from './ReviewsLocalization';
import { ReviewsPresenter } from './ReviewsPresenter';

/** What people think of a fishing water or a fishing spot. */
export class ReviewsScene extends ListScene<SceneTag.ReviewsScene, Review> {
  static readonly TAG = SceneTag.ReviewsScene;
  static readonly Model = ListPresenter.Model<Review>;

  protected readonly bar = newBar(ReviewsLocalization.instance.title);
  private readonly presenter = new ReviewsPresenter(this.props.model);
  protected readonly interactor = new ReviewsInteractor(
    this.props.route.params,
    this.presenter,
    this.router,
  );

  private readonly openAuthor = (id?: string) => this.interactor.shouldOpenAuthor(id);
  private readonly showMore = (id?: string) => this.interactor.shouldShowMore(id);
  private readonly openPhoto = (id: string | undefined, index: number) =>
    this.interactor.shouldOpenPhoto(id, index);

  protected override renderCell(review: Review) {
    return (
      <UnderlinedRow>
        <ReviewCell
          model={this.presenter.cell(review)}
          onPressAuthor={this.openAuthor}
          onPressMore={this.showMore}
          onPressImage={this.openPhoto}
        />
      </UnderlinedRow>
    );
  }

  protected override renderHeader() {
    return <AddReviewView onPress={() => this.interactor.shouldAddReview()} />;
  }

  protected override renderEmptyState() {
    return <UnderlinedRow>{this.renderHeader()}</UnderlinedRow>;
  }
}
