import type { SceneTag } from '@/core/SceneTag';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { RouteParameters } from '@/navigation/RouteParameters';
import { sourceOf } from '@/scenes/shared/list/ListSource';

export class ReviewsWorker {
  private readonly reviewTask = TaskConfigurator.instance.reviewTask();

  reviewsOf({ id, type }: RouteParameters[SceneTag.ReviewsScene]) {
    const { reviewTask } = this;
    return sourceOf(
      { entityId: id, entityType: type },
      {
        fetchPage: reviewTask.fetchReviews,
        reset: reviewTask.resetFetchReviews,
        observe: reviewTask.observeReviewsUpdates,
        stop: reviewTask.stopObserveReviewsUpdates,
      },
    );
  }
}
