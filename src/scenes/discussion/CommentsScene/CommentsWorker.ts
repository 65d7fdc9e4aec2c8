import type { SceneTag } from '@/core/SceneTag';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Comment } from '@/data/models/Comment';
import type { RouteParameters } from '@/navigation/RouteParameters';
import { sourceOf } from '@/scenes/shared/list/ListSource';

export class CommentsWorker {
  private readonly commentTask = TaskConfigurator.instance.commentTask();

  commentsOf({ id, type }: RouteParameters[SceneTag.CommentsScene]) {
    return sourceOf(this.commentTask.comments, { entityId: id, entityType: type });
  }

  async addComment(comment: Comment): Promise<void> {
    await this.commentTask.addComment(comment);
  }
}
