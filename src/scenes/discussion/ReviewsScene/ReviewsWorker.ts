import type { SceneTag } from '@/core/SceneTag';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { RouteParameters } from '@/navigation/RouteParameters';
import { sourceOf } from '@/scenes/shared/list/ListSource';

export class ReviewsWorker {
  private readonly reviewTask = TaskConfigurator.instance.reviewTask();

  reviewsOf({ id, type }: RouteParameters[SceneTag.ReviewsScene]) {
    return sourceOf(this.reviewTask.reviews, { entityId: id, entityType: type });
  }
}
